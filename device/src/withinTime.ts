/** Rejects with the error of a missing network if the answer takes longer. */
export const withinTime = async <Result>(milliseconds: number, answer: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TypeError('Network request failed')), milliseconds);
  });
  return Promise.race([answer, timeout]).finally(() => clearTimeout(timer));
};
