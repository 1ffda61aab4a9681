/*
 * Shows SelectLanguage with a handful of languages. selectedLanguage stays null, so a press only
 * writes to the console and doesn't mark a choice.
 */
import { View } from 'react-native';
import { SelectLanguage } from '#/components/partial/SelectLanguage';
import { getTelehealthProviderLanguageConfig } from '#/core/languages/languageConfig';
import { storiesOf } from '#/storybook/runtime';

/**
 * Built once when the module loads, so the component gets the same object on every render.
 */
const languageConfig = getTelehealthProviderLanguageConfig([
  'African',
  'Arabic',
  'Urdu',
  'Hindi',
  'English',
  'Spanish',
]);

storiesOf('Partial').add('SelectLanguage', () => (
  <View style={{ width: '100%' }}>
    <SelectLanguage
      languageConfig={languageConfig}
      selectedLanguage={null}
      onPressLanguage={language => console.log(`selected language: ${language}`)}
      onShowMore={() => console.log('show more pressed.')}
    />
  </View>
));
