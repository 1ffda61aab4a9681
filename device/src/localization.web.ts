import type { Localization } from './localization.types';

const WRITTEN_LEFTWARDS = /^(ar|fa|he|ur)\b/;

export const localization: Localization = {
  bestLanguage(supported) {
    const wanted = navigator.languages.flatMap(tag => [tag, tag.split('-')[0]]);
    const found = wanted.find(tag => supported.includes(tag));
    return found ? { languageTag: found, isRTL: WRITTEN_LEFTWARDS.test(found) } : undefined;
  },
};
