interface LanguageChoice {
  languageTag: string;
  isRTL: boolean;
}

export interface Localization {
  /** The first of the phone's languages that is among the supported ones. */
  bestLanguage(supported: string[]): LanguageChoice | undefined;
}
