const MINUTE = 60_000;

/** Aborts a request after a minute, its body included, for those that others wait for. */
export const withinMinute = async <Result>(send: (signal: AbortSignal) => Promise<Result>) => {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), MINUTE);
  try {
    return await send(aborter.signal);
  } finally {
    clearTimeout(timer);
  }
};
