const LONGEST_WAIT = 10_000;

const signIns = new Set<object>();
const waiting = new Set<() => void>();

/** Releases all waiting calls, even if other sign-ins are still retrying. */
export const openGate = () => {
  signIns.clear();
  for (const release of waiting) release();
};

/**
 * Announces a sign-in to the vendor, before its token is requested. Calls wait until any sign-in succeeds, or until
 * each one has called the returned function.
 */
export const beginTelehealthSignIn = () => {
  const signIn = {};
  signIns.add(signIn);
  return () => {
    if (signIns.delete(signIn) && signIns.size === 0) openGate();
  };
};

export const waitForSignIn = async () => {
  // A screen's effects run before those of the providers above it, which are about to announce their sign-in.
  await Promise.resolve();
  if (signIns.size === 0) return;
  await new Promise<void>(resolve => {
    const release = () => {
      clearTimeout(timer);
      waiting.delete(release);
      resolve();
    };
    const timer = setTimeout(release, LONGEST_WAIT);
    waiting.add(release);
  });
};
