/** Scheme, host and port; undefined for an invalid URL. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};
