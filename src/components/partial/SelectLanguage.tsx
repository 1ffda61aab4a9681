import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import {
  consizeList,
  displayName,
  type LanguageConfig,
  updatedListWithSelectedTop,
} from '#/core/languages/languageConfig';
import { LanguageRow } from './LanguageRow';

interface SelectLanguageProps<Entry extends string> {
  languageConfig: LanguageConfig<Entry>;
  selectedLanguage?: Entry | null;
  onPressLanguage: (language: Entry) => void;
  /** Called with the config and the current selection, as the "LanguageFilter" route expects. */
  onShowMore: (languageConfig: LanguageConfig<Entry>) => void;
}

/** A short list of four languages that includes the selected one, and a link to the full list. */
export const SelectLanguage = <Entry extends string>({
  languageConfig,
  selectedLanguage,
  onPressLanguage,
  onShowMore,
}: SelectLanguageProps<Entry>) => {
  const { t } = useTranslation('partial-SelectLangauge');
  const [choice, setChoice] = useState(selectedLanguage);
  const [lastSelected, setLastSelected] = useState(selectedLanguage);
  if (selectedLanguage !== lastSelected) {
    setLastSelected(selectedLanguage);
    setChoice(selectedLanguage);
  }
  const entries = choice ? updatedListWithSelectedTop(languageConfig, choice) : consizeList(languageConfig);

  const choose = (entry: Entry) => {
    setChoice(entry);
    onPressLanguage(entry);
  };

  return (
    <View>
      <Text variant="title3" role="heading" style={styles.title}>
        {t('language')}
      </Text>
      {entries.map(entry => (
        <LanguageRow
          key={entry}
          name={displayName(languageConfig, entry)}
          checked={entry === choice}
          onPress={() => choose(entry)}
        />
      ))}
      <Button
        variant="text"
        title={t('showLanguages')}
        onPress={() => onShowMore({ ...languageConfig, selectedLanguage: choice })}
        style={styles.showMore}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: spacing.standard },
  showMore: { alignSelf: 'flex-start', marginTop: spacing.condensed },
});
