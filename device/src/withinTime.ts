/** Rejects like a missing network if there is no answer in time. */
export const withinTime = async <Result>(milliseconds: number, answer: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TypeError('Network request failed')), milliseconds);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
};
