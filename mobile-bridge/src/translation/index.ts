import i18next from 'i18next';
import texts from './resources/index.generated';

/** Adds the package's texts to the host's i18next instance, which must be initialised. */
export const addResourcesToi18n = () => {
  for (const [language, namespaces] of Object.entries(texts)) {
    for (const [namespace, tree] of Object.entries(namespaces)) {
      i18next.addResourceBundle(language, namespace, tree);
    }
  }
};
