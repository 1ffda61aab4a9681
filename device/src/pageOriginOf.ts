import { originOf } from './originOf';

const WHOLE = /^(https:|http:\/\/(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:|$))/;

/** The origin of a page that nobody can change on its way: https, or from this very machine. Nothing for others. */
export const pageOriginOf = (address: string) => {
  const origin = originOf(address);
  return origin && WHOLE.test(origin) ? origin : undefined;
};
