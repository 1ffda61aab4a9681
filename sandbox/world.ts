/** An isolated set of patients, records and flags. All of its state is attached through `perWorld`. */
export class World {
  /** The world's URL prefix. */
  readonly prefix: string;

  constructor(readonly name: string) {
    this.prefix = name && `/w/${name}`;
  }
}

const worlds = new Map<string, World>();

/** The world with that name, created on first use; the demo world's name is empty. */
export const worldOf = (name = '') => {
  const world = worlds.get(name) ?? new World(name);
  worlds.set(name, world);
  return world;
};

/**
 * State per world (or per patient), created on first use: `const visits = perWorld(() =>
 * structuredClone(sampleVisits))`, then `visits(world)`.
 */
export const perWorld = <T, Owner extends object = World>(make: (owner: Owner) => T) => {
  const made = new WeakMap<Owner, T>();
  return (owner: Owner): T => {
    if (!made.has(owner)) made.set(owner, make(owner));
    return made.get(owner) as T;
  };
};
