import type { Context } from 'hono';
import type { Patient } from './patients/data';
import type { World } from './world';

/** The resolver context; `patient` is undefined for a guest. */
export interface RequestContext {
  world: World;
  patient?: Patient;
  /** The token of a password-reset link. It signs nobody in: only the password change reads it. */
  resetToken?: string;
  /** The world's base URL, for links to its pages. */
  address: string;
  /** The app's usage session, which the host endpoint reads from `session_id` in the URL. */
  sessionId?: string;
}

type Field = (source: never, args: never, asked: RequestContext) => unknown;

/** By type and field. */
export type Resolvers = Record<string, Record<string, Field>>;

/** By method and path inside the world: 'GET /content/articles/:id'. */
export type Routes = Record<string, (world: World, c: Context) => Response | Promise<Response>>;

/** The actions that tests can run on a world; arguments and results are sent as JSON. */
export type Control = Record<string, (world: World, ...args: never[]) => unknown>;

export interface Capability {
  host?: Resolvers;
  serviceLayer?: Resolvers;
  routes?: Routes;
  control?: Control;
}
