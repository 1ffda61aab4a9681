/** Storage throws on every call when the disk is full or the window is private: treat it as empty. */
const unlessFailed = <T>(step: () => T, otherwise: T): T => {
  try {
    return step();
  } catch {
    return otherwise;
  }
};

export const storage = {
  get: (name: string) => unlessFailed(() => localStorage.getItem(name), null),
  set: (name: string, value: string) => unlessFailed(() => localStorage.setItem(name, value), undefined),
  remove: (name: string) => unlessFailed(() => localStorage.removeItem(name), undefined),
  names: () => unlessFailed(() => Object.keys(localStorage), []),
};
