/** One set of patients, records and switches. Whatever it remembers hangs on it through `perWorld`. */
export class World {
  /** Where the world stands in the address of the server. */
  readonly prefix: string;

  constructor(readonly name: string) {
    this.prefix = name && `/w/${name}`;
  }
}

const worlds = new Map<string, World>();

/** The world of that name, made on first use; the demo world has none. */
export const worldOf = (name = '') => {
  const world = worlds.get(name) ?? new World(name);
  worlds.set(name, world);
  return world;
};

/**
 * Something that each world (or each patient of one) has of its own, made on first use:
 * `const visits = perWorld(() => structuredClone(sampleVisits))`, then `visits(world)`.
 */
export const perWorld = <T, Owner extends object = World>(make: (owner: Owner) => T) => {
  const made = new WeakMap<Owner, T>();
  return (owner: Owner): T => {
    if (!made.has(owner)) made.set(owner, make(owner));
    return made.get(owner) as T;
  };
};
