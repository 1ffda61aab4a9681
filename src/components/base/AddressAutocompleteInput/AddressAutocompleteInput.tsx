import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type BlurEvent, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base/Text';
import { TextInput, type TextInputProps } from '#/components/base/TextInput';
import { colors, spacing } from '#/components/theme';
import type { PlaceDetails, PlaceSuggestion } from '#/core/places/mapService';
import { useSuggestions } from './useSuggestions';

interface AddressAutocompleteInputProps {
  placeholder?: string;
  /** Called with the chosen place at once, and again with its details if they load. */
  onSelect: (place: PlaceSuggestion, details?: PlaceDetails) => void;
  textInputProps?: TextInputProps;
}

/** A text field with address suggestions. */
export const AddressAutocompleteInput = ({
  placeholder,
  onSelect,
  textInputProps = {},
}: AddressAutocompleteInputProps) => {
  const { t } = useTranslation('base-AddressAutocompleteInput');
  const list = useRef<View>(null);
  const [text, setText] = useState('');
  /** The text that the suggestions are for; empty while the list is closed. */
  const [sought, setSought] = useState('');
  const { isLoading, places, findDetails } = useSuggestions(sought);
  const hint = placeholder ?? t('placeholder');

  const close = () => setSought('');

  const closeUnlessInList = ({ nativeEvent }: BlurEvent) => {
    // In a browser the focus may just have moved on to a suggestion.
    const next = 'relatedTarget' in nativeEvent && nativeEvent.relatedTarget;
    const element = list.current as unknown as Partial<Node> | null;
    if (!next || !element?.contains?.(next as Node)) close();
  };

  const choose = async (place: PlaceSuggestion) => {
    close();
    setText(place.description);
    onSelect(place);
    const details = await findDetails(place.place_id);
    if (details) onSelect(place, details);
  };

  return (
    <View style={styles.container}>
      <TextInput
        placeholder={hint}
        aria-label={hint}
        autoComplete="off"
        autoCorrect={false}
        value={text}
        {...textInputProps}
        onChangeText={typed => {
          setText(typed);
          setSought(typed);
          textInputProps.onChangeText?.(typed);
        }}
        onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Escape' && close()}
        onBlur={event => {
          closeUnlessInList(event);
          textInputProps.onBlur?.(event);
        }}
        style={styles.input}
      />
      {sought.trim() !== '' && (isLoading || places) && (
        <View ref={list} style={styles.list}>
          {isLoading && (
            <View style={styles.loader}>
              <ActivityIndicator size="small" color={colors.brandPrimary} />
            </View>
          )}
          {places?.map(place => (
            <Pressable
              key={place.place_id}
              role="button"
              onPress={() => choose(place)}
              onBlur={closeUnlessInList}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text color="textSecondary">{place.description}</Text>
            </Pressable>
          ))}
          {places?.length === 0 && !isLoading && (
            <View style={styles.row} role="status">
              <Text color="textSecondary">{t('noResults')}</Text>
            </View>
          )}
          <View style={styles.attribution}>
            <Text variant="navigation" color="textSecondary">
              Powered by Google
            </Text>
          </View>
        </View>
      )}
    </View>
  );
};

const INPUT_HEIGHT = 48;

const styles = StyleSheet.create({
  container: { zIndex: 1 },
  input: { height: INPUT_HEIGHT },
  list: {
    position: 'absolute',
    top: INPUT_HEIGHT + 4,
    left: 0,
    right: 0,
    padding: 4,
    borderWidth: 1,
    borderColor: colors.objectSubtle,
    borderRadius: 16,
    backgroundColor: colors.backgroundPrimary,
    shadowColor: colors.objectPrimary,
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 10,
    shadowOpacity: 0.06,
    elevation: 5,
  },
  loader: { flexDirection: 'row', justifyContent: 'flex-end', height: 20 },
  row: {
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: spacing.standard,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: colors.objectSubtle,
  },
  pressed: { backgroundColor: colors.brandPrimaryLight },
  attribution: { alignItems: 'flex-end', paddingHorizontal: spacing.standard, paddingVertical: 14 },
});
