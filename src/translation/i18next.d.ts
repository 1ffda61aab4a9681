import type packageTexts from '@wren/mobile-bridge/src/translation/resources/index.generated';
import type hostTexts from './resources/index.generated';

// The English texts say which namespaces and keys exist: any other doesn't compile.
declare module 'i18next' {
  interface CustomTypeOptions {
    resources: (typeof hostTexts)['en'] & (typeof packageTexts)['en'];
  }
}
