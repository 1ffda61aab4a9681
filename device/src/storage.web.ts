/** A browser that keeps nothing (a full disk, a private window) throws on each call: it reads as empty here. */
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
