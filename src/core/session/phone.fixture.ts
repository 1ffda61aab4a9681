import { recordOf } from './tokenStore';

const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');

let issued = 0;

/** A token record as stored after sign-in, with a unique access token. */
export const recordFor = (userId: string, minutesLeft = 60, claims: object = {}) => {
  issued += 1;
  const exp = Math.floor(Date.now() / 1000) + minutesLeft * 60;
  const payload = { sub: userId, exp, trustFrameworkPolicy: 'B2C_1A_some_policy', jti: issued, ...claims };
  return recordOf(`${part({ alg: 'none' })}.${part(payload)}.signature`, `refresh ${issued}`);
};
