import type * as capabilities from './capabilities';
import type { World } from './world';

type Capabilities = typeof capabilities;

/** A capability's control actions, called over HTTP. */
type Remote<Control> = {
  [Action in keyof Control]: Control[Action] extends (world: World, ...args: infer Args) => infer Answer
    ? (...args: Args) => Promise<Awaited<Answer>>
    : never;
};

/** The control actions available to a journey, by capability: `world.traffic.requests('UserAccount')`. */
export type Steering = {
  [Name in keyof Capabilities as Capabilities[Name] extends { control: unknown }
    ? Name
    : never]: Capabilities[Name] extends { control: infer Control } ? Remote<Control> : never;
};

type Post = (path: string, body: string) => Promise<{ ok: boolean; text(): Promise<string> }>;

const byName = (get: (name: string) => unknown) => new Proxy({}, { get: (_, name: string) => get(name) });

/** Creates the control client for the world that `post` sends to. */
export const steer = (post: Post) =>
  byName(capability =>
    byName(action => async (...args: unknown[]) => {
      const response = await post(`control/${capability}/${action}`, JSON.stringify(args));
      const result = JSON.parse(await response.text());
      if (!response.ok) throw new Error(result.error);
      return result;
    }),
  ) as Steering;
