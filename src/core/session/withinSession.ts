/** Replaced as soon as somebody signs in or begins to sign out. `appUser` still is the same until they have. */
let session = {};

export const changeSession = () => {
  session = {};
};

/**
 * Settles with the request, but never once somebody has signed in or out. Neither the result nor a failure may reach
 * the next person, whom it would sign out, or whose biometric unlock it would turn off.
 */
export const withinSession = <Result>(request: Promise<Result>) => {
  const own = session;
  return new Promise<Result>((resolve, reject) => {
    request.then(
      result => own === session && resolve(result),
      error => own === session && reject(error),
    );
  });
};
