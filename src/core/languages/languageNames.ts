/*
 * Holds each language's name for itself and derives from that one table the ordered key list and
 * both display names. The `Record` type makes a `Language` without an entry a compile error.
 */
import type { Language } from '#/core/schema/enumerations';

/** In display order. */
const nativeNames: Record<Language, string> = {
  ENGLISH: 'English',
  SPANISH: 'Español',
  AFRIKAANS: 'Afrikaans',
  AMHARIC: 'አማርኛ',
  ARABIC: 'عربى',
  ASL: 'ASL',
  BENGALI: 'বাংলা',
  CHINESE: '中文',
  CROATIAN: 'Hrvatski',
  CANTONESE: '粵語',
  CREOLE: 'Creole',
  CZECH: 'čeština',
  DUTCH: 'Nederlands',
  FILIPINO: 'Pilipino',
  FINNISH: 'Suomalainen',
  FRENCH: 'Français',
  FRYSIAN: 'فريزيان',
  GERMAN: 'Deutsche',
  GREEK: 'Ελληνικά',
  GUJARATI: 'ગુજરાતી',
  HEBREW: 'עִברִית',
  HINDI: 'हिंदी',
  ITALIAN: 'Italiano',
  JAPANESE: '日本語',
  KOREAN: '한국어',
  LITHUANIAN: 'Lietuvis',
  MARATHI: 'मराठी',
  NORWEGIAN: 'Norsk',
  POLISH: 'Polskie',
  PORTUGUESE: 'Português',
  PUNJABI: 'ਪੰਜਾਬੀ',
  ROMANIAN: 'Română',
  RUSSIAN: 'русский',
  SANSKRIT: 'Sanskrit',
  SERBIAN: 'Српски',
  SWEDISH: 'Svenska',
  TAGALOG: 'Tagalog',
  TAIWANESE: 'Taiwanese',
  TAMIL: 'தமிழ்',
  TELUGU: 'తెలుగు',
  UKRANIAN: 'Український',
  URDU: 'اردو',
};

/**
 * `Object.keys` keeps the order of the table, so its first four entries are the default short
 * list. The array is created once, and `languageConfig.ts` keys its reordered short list on this
 * very array, so a copy would lose the patient's pick.
 */
export const languageKeys: readonly Language[] = Object.keys(nativeNames) as Language[];

/** The language's own name for itself: "Español". */
export const getLanguageName = (language: Language) => nativeNames[language];

/** The English name: "Spanish". */
export const getLanguageNameString = (language: Language) => language[0] + language.slice(1).toLowerCase();
