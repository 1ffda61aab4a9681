/*
 * Who uses the app: a guest, who may sign in, or a patient until they sign out or somebody else signs in. What was begun
 * for one of them must not reach the next.
 */
const arrive = () => {
  let leave = () => {};
  const left = new Promise<void>(resolve => {
    leave = resolve;
  });
  return { left, leave };
};

let user = arrive();

export const appUser = {
  /** Resolves once whoever uses the app now has left. */
  left: () => user.left,
  leave() {
    const last = user;
    user = arrive();
    last.leave();
  },
};

/** Settles with the answer, but never for whoever comes next. */
export const untilUserLeaves = <Result>(answer: Promise<Result>) => {
  const own = user;
  return new Promise<Result>((resolve, reject) => {
    answer.then(
      result => own === user && resolve(result),
      error => own === user && reject(error),
    );
  });
};

/** Returns a function that gives the state of whoever uses the app now: each of them begins with a new one. */
export const userState = <State extends object>(create: () => State) => {
  let owner: typeof user | undefined;
  let state: State;
  return () => {
    if (owner !== user) {
      owner = user;
      state = create();
    }
    return state;
  };
};
