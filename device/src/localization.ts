/*
 * Picks the app's language by going through the phone's locales in order.
 */
import { getLocales } from 'expo-localization';
import type { Localization } from './localization.types';

export const localization: Localization = {
  bestLanguage(supported) {
    for (const { languageTag, languageCode, textDirection } of getLocales()) {
      // The full tag goes first: "de-AT" falls back to "de" only if "de-AT" itself isn't
      // supported.
      const found = [languageTag, languageCode].find(tag => tag !== null && supported.includes(tag));
      if (found) return { languageTag: found, isRTL: textDirection === 'rtl' };
    }
    return undefined;
  },
};
