import { Asset } from 'expo-asset';
import type { Fonts } from './small.types';

export const fonts: Fonts = {
  // The browser fetches a font when some text first needs it.
  load: async (files, display) => {
    for (const [name, file] of Object.entries(files)) {
      document.fonts.add(new FontFace(name, `url("${Asset.fromModule(file).uri}")`, { display }));
    }
  },
};
