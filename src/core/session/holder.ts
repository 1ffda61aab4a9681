/** Who holds the phone, as far as the app can tell: replaced whenever somebody signs in or out. */
let holder = {};

export const changeHolder = () => {
  holder = {};
};

/**
 * Stays unanswered once somebody has signed in or out. Neither the result nor a failure may reach the next person,
 * whom it would sign out, or whose biometric unlock it would turn off.
 */
export const forHolder = <Result>(request: Promise<Result>) => {
  const asking = holder;
  return new Promise<Result>((resolve, reject) => {
    request.then(
      result => asking === holder && resolve(result),
      error => asking === holder && reject(error),
    );
  });
};
