/** Each browser has words of its own for a missing network; the app knows the phone's. */
export const appFetch: typeof fetch = async (address, options) => {
  try {
    return await fetch(address, options);
  } catch (error) {
    if (error instanceof TypeError) throw new TypeError('Network request failed');
    throw error;
  }
};
