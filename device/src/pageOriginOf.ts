import { originOf } from './originOf';

const SECURE_ORIGIN = /^(https:|http:\/\/(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:|$))/;

/** The origin of an https or localhost page; undefined for any other. */
export const pageOriginOf = (address: string) => {
  const origin = originOf(address);
  return origin && SECURE_ORIGIN.test(origin) ? origin : undefined;
};
