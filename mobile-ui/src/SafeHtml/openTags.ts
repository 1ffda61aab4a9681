interface OpenTag {
  name: string;
  /** How many tags stand around it. */
  depth: number;
  /** Of a link. */
  address?: string;
  /** Of a list: how many items it has so far. */
  items: number;
}

/** The tags that are open at a point of a text. */
export const openTags = () => {
  const all: OpenTag[] = [];
  const byName = new Map<string, OpenTag[]>();

  return {
    add: (name: string, address?: string) => {
      const tag = { name, address, items: 0, depth: all.length };
      all.push(tag);
      const namesakes = byName.get(name);
      if (namesakes) namesakes.push(tag);
      else byName.set(name, [tag]);
    },
    /** Ends the innermost tag of the name, and with it whatever was left open inside. */
    end: (name: string) => {
      while (byName.get(name)?.length) {
        const last = all.pop()!;
        byName.get(last.name)!.pop();
        if (last.name === name) return;
      }
    },
    innermost: (...names: string[]) =>
      names
        .flatMap(name => byName.get(name)?.at(-1) ?? [])
        .reduce<OpenTag | undefined>(
          (one, other) => (one && one.depth > other.depth ? one : other),
          undefined,
        ),
    count: (...names: string[]) => names.reduce((sum, name) => sum + (byName.get(name)?.length ?? 0), 0),
  };
};
