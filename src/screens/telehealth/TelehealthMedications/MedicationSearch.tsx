/*
 * Searches for medications while the patient types, with a request for each change once the text
 * is long enough. Requests can overlap, so a counter lets only the newest one update the screen.
 * Picking a result ends the search and hands the medication to the caller, which keeps the list.
 */
import { useNavigation } from '@react-navigation/native';
import { type AmwellMedication, AmwellModule } from '@wren/device';
import { type PropsWithChildren, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ClearButton, Icon, ListItem, Text, TextInput } from '#/components/base';
import { colors, defaultTheme, spacing } from '#/components/theme';
import { useFailureToast } from '#/core/toasts/useFailureToast';

/**
 * A shorter text is still shown in the input, but isn't sent to the vendor.
 */
const MIN_SEARCH_LENGTH = 3;

interface MedicationSearchProps extends PropsWithChildren {
  onPick: (medication: AmwellMedication) => void;
}

/** Searches the vendor's catalogue. During a search the results replace the children. */
export const MedicationSearch = ({ onPick, children }: MedicationSearchProps) => {
  const { t } = useTranslation('screen-Telehealth-PreVisit-TelehealthMedications');
  const [text, setText] = useState('');
  // Kept apart from the text: submitting closes the results but leaves the text, and focusing the
  // input searches for it again.
  const [isSearching, setIsSearching] = useState(false);
  const [results, setResults] = useState<AmwellMedication[]>([]);
  // Number of the newest search. It is a ref because a search that is still waiting must see later
  // changes, which a state value captured by its closure wouldn't show.
  const latestSearch = useRef(0);
  const navigation = useNavigation();
  const { showFailure, hideFailure } = useFailureToast('medicationSearch');

  const search = async (typed: string) => {
    setIsSearching(typed !== '');
    setText(typed);
    if (typed.length < MIN_SEARCH_LENGTH) return;
    // If "aspi" is typed while "asp" is pending, the counter goes from 1 to 2. The answer to
    // search 1 is then dropped after the `await`, even if it arrives last, and so is its failure.
    const thisSearch = ++latestSearch.current;
    hideFailure();
    // A failure becomes undefined, which keeps it apart from an empty array: that is a valid
    // answer without matches and replaces the results.
    const found = await AmwellModule.searchMedications(typed).catch(() => undefined);
    if (thisSearch !== latestSearch.current) return;
    if (found) setResults(found);
    // Otherwise it would seem that the vendor doesn't know the medication, and the patient would leave it out.
    else if (navigation.isFocused()) showFailure(t('toast.error'));
  };

  const clear = () => {
    // Makes any pending search outdated, so that its answer can't fill the results again.
    latestSearch.current += 1;
    setText('');
    setResults([]);
    setIsSearching(false);
  };

  const pick = (medication: AmwellMedication) => {
    // Also drops a pending search, so its failure can't show a toast after the pick.
    clear();
    Keyboard.dismiss();
    onPick(medication);
  };

  // The children are unmounted during a search, even one without results, so state that must
  // survive it belongs in the caller.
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
