import type { Context } from 'hono';
import type { Patient } from './patients/data';
import type { World } from './world';

/** What a resolver knows of the request; a guest is no patient. */
export interface Asked {
  world: World;
  patient?: Patient;
  /** The token of a password-reset link. It makes nobody a patient: only the password change reads it. */
  resetToken?: string;
  /** Where the app reaches this world: links to its pages begin so. */
  address: string;
  /** The app's usage session, which the host endpoint reads from `session_id` in the address. */
  sessionId?: string;
}

type Field = (source: never, args: never, asked: Asked) => unknown;

/** By type and field. */
export type Resolvers = Record<string, Record<string, Field>>;

/** By method and path inside the world: 'GET /content/articles/:id'. */
export type Routes = Record<string, (world: World, c: Context) => Response | Promise<Response>>;

/** What the tests may do to a world; arguments and answers travel as JSON. */
export type Control = Record<string, (world: World, ...args: never[]) => unknown>;

export interface Capability {
  host?: Resolvers;
  serviceLayer?: Resolvers;
  routes?: Routes;
  control?: Control;
}
