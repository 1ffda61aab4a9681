import { fonts } from '@wren/device';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Platform } from 'react-native';

/** The brand's font is commercial: a free one with the same weights is registered under its names. */
const faces = {
  'CeraPro-Regular': require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  'CeraPro-Medium': require('@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf'),
  'CeraPro-Bold': require('@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf'),
  'CeraPro-RegularItalic': require('@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf'),
  'CeraPro-BoldItalic': require('@expo-google-fonts/poppins/700Bold_Italic/Poppins_700Bold_Italic.ttf'),
};
const glyphs = { icomoon: require('#/asset/fonts/icomoon.ttf') };

/** Phones don't re-render text when a font loads, so they wait for it; browsers render at once. */
export const FontsProvider = ({ children }: PropsWithChildren) => {
  const [isReady, setIsReady] = useState(Platform.OS === 'web');

  useEffect(() => {
    Promise.allSettled([fonts.load(faces, 'swap'), fonts.load(glyphs, 'block')]).then(() => setIsReady(true));
  }, []);

  return isReady && children;
};
