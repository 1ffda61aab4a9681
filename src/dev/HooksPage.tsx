/*
 * Wires the shared hooks to plain controls and gathers most of their results in one status text.
 * `say` passes strings through and turns other values into JSON, so it can serve as the callback
 * of several hooks.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, Text, TextInput } from '#/components/base';
import { spacing } from '#/components/theme';
import {
  useDebounce,
  useDocumentPickerSheet,
  useGeolocation,
  useInputs,
  usePlaceAutocomplete,
  useSetAccessibilityFocus,
} from '#/hooks';

/** A minimal demo of each shared hook. */
const HooksPage = () => {
  const [said, setSaid] = useState('Nothing yet');
  const say = (result: unknown) => setSaid(typeof result === 'string' ? result : JSON.stringify(result));

  // The count must match the list of three names below, which takes its props by position; a
  // fourth name would get none.
  const inputs = useInputs(3, () => say('Submitted'));
  const { focusRef, setFocus } = useSetAccessibilityFocus();
  // Both outcomes of the document's promise are handled: a chosen file gives its name, a rejection
  // its code.
  const { show } = useDocumentPickerSheet(say, say, document =>
    document.then(
      ({ name }) => say(name),
      ({ code }) => say(code),
    ),
  );
  const { error, geocodeState, handleGeoLocationRequest } = useGeolocation();
  // The place field has no `value`, so letters appear at once while `input` follows 500 ms after
  // the last one.
  const [input, setInput] = useDebounce('', 500);
  const places = usePlaceAutocomplete({ input });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text ref={focusRef} role="status">
        {said}
      </Text>
      <Button title="Focus the result" onPress={setFocus} />
      <Button title="Add a document" onPress={show} />
      <Button title="Where am I?" onPress={handleGeoLocationRequest} />
      <Text>{geocodeState?.formatted_address ?? `Somewhere, ${error?.code ?? 'not asked'}`}</Text>
      {['First name', 'Last name', 'City'].map((name, at) => (
        <TextInput key={name} aria-label={name} {...inputs[at]} />
      ))}
      <TextInput aria-label="Place" onChangeText={setInput} />
      {places.data.map(({ place_id, description }) => (
        <Text key={place_id}>{description}</Text>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { padding: spacing.gutter, gap: spacing.condensed } });

export default HooksPage;
