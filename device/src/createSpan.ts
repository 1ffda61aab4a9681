/** A time that ends and begins anew. What was begun in one must not reach the next. */
export const createSpan = () => {
  const begin = () => {
    let end = () => {};
    const ended = new Promise<void>(resolve => {
      end = resolve;
    });
    return { ended, end };
  };
  let current = begin();

  return {
    /** Resolves at the end of the current span. */
    ended: () => current.ended,
    end() {
      const last = current;
      current = begin();
      last.end();
    },
    /** Settles with the answer, but never in a later span. */
    within<Result>(answer: Promise<Result>) {
      const own = current;
      return new Promise<Result>((resolve, reject) => {
        answer.then(
          result => own === current && resolve(result),
          error => own === current && reject(error),
        );
      });
    },
    /** Returns a function that gives the current span's state: each begins with a new one. */
    state<State extends object>(create: () => State) {
      let owner: typeof current | undefined;
      let state: State;
      return () => {
        if (owner !== current) {
          owner = current;
          state = create();
        }
        return state;
      };
    },
  };
};
