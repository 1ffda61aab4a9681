import { userState } from '@wren/device';
import type { Language } from '#/core/schema/enumerations';
import { getLanguageName, getLanguageNameString, languageKeys } from './languageNames';

/** The languages that a filter offers. Serialisable, since it is passed as a route param. */
export interface LanguageConfig<Entry extends string = string> {
  languageList: readonly Entry[];
  selectedLanguage?: Entry | null;
  /** The filter that the list belongs to. */
  navigateScreenName: 'ProviderFilter' | 'TelehealthProviderFilter';
}

export const getProviderLanguageConfig = (): LanguageConfig<Language> => ({
  languageList: languageKeys,
  navigateScreenName: 'ProviderFilter',
});

export const getTelehealthProviderLanguageConfig = (languageList: readonly string[]): LanguageConfig => ({
  languageList,
  navigateScreenName: 'TelehealthProviderFilter',
});

/** Whether the entries are `Language` values. Those of the telehealth providers' filter are plain names. */
export const isProviderConfig = ({ navigateScreenName }: LanguageConfig) =>
  navigateScreenName === 'ProviderFilter';

export const displayName = (config: LanguageConfig, entry: string) =>
  isProviderConfig(config)
    ? `${getLanguageNameString(entry as Language)} (${getLanguageName(entry as Language)})`
    : entry;

const SHORT_LIST_LENGTH = 4;

/** The reordered short list of each language list, kept for that list's lifetime. */
const shortLists = userState(() => new WeakMap<readonly string[], string[]>());

export const consizeList = <Entry extends string>({ languageList }: LanguageConfig<Entry>) =>
  (shortLists().get(languageList) ?? languageList.slice(0, SHORT_LIST_LENGTH)) as Entry[];

/** The short list, with the entry moved to its front if it wasn't on it. */
export const updatedListWithSelectedTop = <Entry extends string>(
  config: LanguageConfig<Entry>,
  entry: Entry,
) => {
  const shown = consizeList(config);
  if (!shown.includes(entry) && config.languageList.includes(entry))
    shortLists().set(config.languageList, [entry, ...shown].slice(0, SHORT_LIST_LENGTH));
  return consizeList(config);
};

const queryTextTransformation = (config: LanguageConfig, text: string) =>
  isProviderConfig(config) ? text.toUpperCase() : text;

/** The entries that contain the search text, in alphabetical sections. */
export const languageSections = (config: LanguageConfig, searchText: string) => {
  const query = queryTextTransformation(config, searchText);
  const found = config.languageList.filter(entry => entry.includes(query)).sort();
  const initials = new Set(found.map(entry => entry.charAt(0)));
  return [...initials].map(title => ({ title, data: found.filter(entry => entry.charAt(0) === title) }));
};
