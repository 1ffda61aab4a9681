import { randomUUID } from 'node:crypto';
import { type JWTPayload, jwtVerify, SignJWT } from 'jose';
import { perWorld, type World } from '../world';

/** Fixed, so that sessions survive a restart of the sandbox. */
const key = new TextEncoder().encode('only the sandbox signs with this text');

/** Every ticket is signed, and is valid only for its own kind and world. */
type Kind =
  | 'access'
  | 'refresh'
  | 'code'
  | 'page'
  | 'browser'
  | 'passwordReset'
  | 'checkIn'
  | 'videoVisit'
  | 'telehealthToken'
  | 'telehealthSession'
  | 'telehealthPage';

export const issue = (world: World, kind: Kind, claims: JWTPayload, seconds: number) =>
  new SignJWT(claims)
    .setProtectedHeader({ alg: 'HS256', typ: kind })
    .setIssuer(`sandbox${world.prefix}`)
    .setJti(randomUUID())
    .setIssuedAt(Date.now() / 1000)
    .setExpirationTime(Math.floor(Date.now() / 1000) + seconds)
    .sign(key);

/** The claims of a valid, unexpired ticket. */
export const read = async <Claims>(world: World, kind: Kind, ticket: string) => {
  try {
    const { payload } = await jwtVerify(ticket, key, { typ: kind, issuer: `sandbox${world.prefix}` });
    return payload as JWTPayload & Claims;
  } catch {
    return undefined;
  }
};

const spent = perWorld(() => new Set<string>());

/** Reads a single-use ticket and marks it as used. */
export const spend = async <Claims>(world: World, kind: Kind, ticket: string) => {
  const claims = await read<Claims>(world, kind, ticket);
  if (!claims?.jti || spent(world).has(claims.jti)) return undefined;
  spent(world).add(claims.jti);
  return claims;
};
