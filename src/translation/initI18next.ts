import { localization } from '@wren/device';
import { addResourcesToi18n } from '@wren/mobile-bridge';
import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { I18nManager } from 'react-native';
import texts from './resources/index.generated';

const FALLBACK = { languageTag: 'en', isRTL: false };

const reportMissing = (languages: readonly string[], namespace: string, key: string, fallback: string) => {
  console.log('--- Missing Translation');
  console.log(`    * namespace:      ${namespace}`);
  console.log(`    * language:       ${languages.join(', ')}`);
  console.log(`    * key:            ${key}`);
  console.log(`    * fallbackValue:  ${fallback}`);
};

/** Initialises i18next for host and package. The texts are bundled, so it finishes synchronously. */
export const initI18next = () => {
  if (i18next.isInitialized) return;
  const { languageTag, isRTL } = localization.bestLanguage(Object.keys(texts)) ?? FALLBACK;
  I18nManager.forceRTL(isRTL);
  i18next.use(initReactI18next).init({
    resources: texts,
    lng: languageTag,
    fallbackLng: FALLBACK.languageTag,
    initAsync: false,
    // Texts are rendered as text, never as markup.
    interpolation: { escapeValue: false },
    saveMissing: true,
    missingKeyHandler: reportMissing,
  });
  addResourcesToi18n();
};

// Hot reload runs this file again once a text has changed.
if (__DEV__ && i18next.isInitialized) {
  for (const [language, namespaces] of Object.entries(texts)) {
    for (const [namespace, tree] of Object.entries(namespaces)) {
      i18next.addResourceBundle(language, namespace, tree, true, true);
    }
  }
  addResourcesToi18n();
  i18next.emit('languageChanged', i18next.language);
}
