/*
 * Picks the app's language from the browser's list, and its direction from the tag found.
 */
import type { Localization } from './localization.types';

const RTL_LANGUAGES = /^(ar|fa|he|ur)\b/;

export const localization: Localization = {
  bestLanguage(supported) {
    // "pt-BR" and "en" become "pt-BR", "pt", "en", "en"; the repetition doesn't matter to `find`.
    const wanted = navigator.languages.flatMap(tag => [tag, tag.split('-')[0]]);
    const found = wanted.find(tag => supported.includes(tag));
    return found ? { languageTag: found, isRTL: RTL_LANGUAGES.test(found) } : undefined;
  },
};
