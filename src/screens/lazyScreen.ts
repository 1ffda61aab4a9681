import { type ComponentType, lazy } from 'react';

const PAUSE = 2000;

/** A browser fetches a screen's code; without a network it tries until there is one. */
const load = async <Module>(read: () => Promise<Module>): Promise<Module> => {
  try {
    return await read();
  } catch {
    await new Promise(resolve => setTimeout(resolve, PAUSE));
    return load(read);
  }
};

/** A screen whose code is read when it first opens. */
export const lazyScreen = <Name extends string, Props = object>(
  name: Name,
  read: () => Promise<Record<Name, ComponentType<Props>>>,
) => lazy(async () => ({ default: (await load(read))[name] }));
