import i18next from 'i18next';
import texts from './resources/index.generated';

/** Adds the package's texts to the host's translation facility, which the host has started before. */
export const addResourcesToi18n = () => {
  for (const [language, namespaces] of Object.entries(texts)) {
    for (const [namespace, tree] of Object.entries(namespaces)) {
      i18next.addResourceBundle(language, namespace, tree);
    }
  }
};
