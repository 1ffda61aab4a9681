/** Aborts a request that takes longer, its body included. For those that others wait for. */
export const abortAfter = async <Result>(
  milliseconds: number,
  send: (signal: AbortSignal) => Promise<Result>,
) => {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), milliseconds);
  try {
    return await send(aborter.signal);
  } finally {
    clearTimeout(timer);
  }
};
