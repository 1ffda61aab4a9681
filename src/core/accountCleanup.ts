/*
 * One phone, several patients: whatever keeps something of a patient's account says here how it is removed.
 * Signing out, and signing in as somebody else, run them all.
 */
type Cleanup = () => unknown;

const cleanups = new Set<Cleanup>();

/** Returns the end of the registration. */
export const onAccountLeft = (cleanup: Cleanup) => {
  cleanups.add(cleanup);
  return () => {
    cleanups.delete(cleanup);
  };
};

/** Removes all that the last account left on this phone. One that fails holds up no other. */
export const forgetAccount = async () => {
  await Promise.allSettled([...cleanups].map(async cleanup => cleanup()));
};

const farewells = new Set<Cleanup>();

/** What a service must still be told with the leaving patient's tokens: it is sent beside the logout page. */
export const onSigningOut = (farewell: Cleanup) => {
  farewells.add(farewell);
  return () => {
    farewells.delete(farewell);
  };
};

/** Ends after 3 seconds at most, whatever the services do. */
export const sayFarewell = () =>
  Promise.race([
    Promise.allSettled([...farewells].map(async farewell => farewell())),
    new Promise(resolve => setTimeout(resolve, 3000)),
  ]);
