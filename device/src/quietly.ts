/** Reporting must never disturb what it reports on. */
export const quietly = async (step: () => unknown) => {
  try {
    await step();
  } catch {}
};
