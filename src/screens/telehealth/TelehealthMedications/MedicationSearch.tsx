import { type AmwellMedication, AmwellModule } from '@wren/device';
import { type PropsWithChildren, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ClearButton, Icon, ListItem, Text, TextInput } from '#/components/base';
import { colors, defaultTheme, spacing } from '#/components/theme';

const MIN_SEARCH_LENGTH = 3;

interface MedicationSearchProps extends PropsWithChildren {
  onPick: (medication: AmwellMedication) => void;
}

/** Searches the vendor's catalogue. During a search the results replace the children. */
export const MedicationSearch = ({ onPick, children }: MedicationSearchProps) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthMedications');
  const [text, setText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const [results, setResults] = useState<AmwellMedication[]>([]);
  const latestSearch = useRef(0);

  const search = async (typed: string) => {
    setIsSearching(true);
    setText(typed);
    if (typed.length < MIN_SEARCH_LENGTH) return;
    const thisSearch = ++latestSearch.current;
    const found = await AmwellModule.searchMedications(typed).catch(() => undefined);
    if (found && thisSearch === latestSearch.current) setResults(found);
  };

  const clear = () => {
    setText('');
    setIsSearching(false);
  };

  const pick = (medication: AmwellMedication) => {
    latestSearch.current += 1;
    setResults([]);
    clear();
    Keyboard.dismiss();
    onPick(medication);
  };

  return (
    <>
      <TextInput
        aria-label={t('searchMedications')}
        placeholder={t('searchMedications')}
        autoCorrect={false}
        value={text}
        onChangeText={search}
        onFocus={() => search(text)}
        onSubmitEditing={() => setIsSearching(false)}
        before={<Icon name="search" />}
        after={text !== '' && <ClearButton label={t('accessibility.clearSearch')} onPress={clear} />}
      />
      {!isSearching && children}
      {isSearching && results.length > 0 && (
        <View style={styles.results}>
          {results.map((medication, at) => (
            <ListItem
              key={at}
              showChevron={false}
              showBorder={at < results.length - 1}
              onPress={() => pick(medication)}
            >
              <Text>{medication.displayName}</Text>
            </ListItem>
          ))}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  results: {
    marginTop: spacing.condensed,
    paddingHorizontal: spacing.standard,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.objectSubtle,
    backgroundColor: colors.backgroundPrimary,
    ...defaultTheme.shadows.base,
  },
});
