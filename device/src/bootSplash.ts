import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import { quietly } from './quietly';
import type { BootSplash } from './small.types';

void quietly(preventAutoHideAsync);

export const bootSplash: BootSplash = {
  hide: () =>
    quietly(() => {
      setOptions({ fade: true, duration: 250 });
      return hideAsync();
    }),
};
