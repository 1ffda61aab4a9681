/** Swallows errors: reporting must never break the code that it reports on. */
export const quietly = async (step: () => unknown) => {
  try {
    await step();
  } catch {}
};
