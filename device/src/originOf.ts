/** Scheme, host and port; nothing for a text that is no address. */
export const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
};
