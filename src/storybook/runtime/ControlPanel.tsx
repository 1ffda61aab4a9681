/*
 * Shows an input for each of the current story's controls, with the log of actions below. Both
 * lists come from stores outside React: an edit goes to `panel.change`, and the store's
 * notification renders the panel again. Text inputs convert values to text and back, while
 * switches and choices pass them on directly.
 */
import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Switch, Text, TextInput, View } from 'react-native';
import { actionLog } from './actions';
import { type Control, panel } from './controls';

/**
 * Dates become ISO text and lists are joined, so `['a', 'b']` shows as `a, b`. Null and undefined
 * give an empty field.
 */
const asText = ({ value }: Control) => {
  if (value instanceof Date) return value.toISOString();
  return Array.isArray(value) ? value.join(', ') : String(value ?? '');
};

/**
 * Accepts unfinished typing: `abc` or an empty field counts as 0 for a number, and a date that
 * can't be parsed gives undefined. In a list, `a, ,b` becomes `['a', 'b']`, because `flatMap`
 * drops the empty array that stands for a blank part.
 */
const fromText = ({ kind }: Control, typed: string) => {
  if (kind === 'number') return Number(typed) || 0;
  if (kind === 'list') return typed.split(',').flatMap(part => part.trim() || []);
  if (kind === 'date') return Number.isNaN(Date.parse(typed)) ? undefined : new Date(typed);
  return typed;
};

const Field = ({ control }: { control: Control }) => {
  // The label identifies the control in the store and is also its row's key, so labels must be
  // unique within a story.
  const set = (value: unknown) => panel.change(control.label, value);
  if (control.kind === 'toggle') {
    return <Switch aria-label={control.label} value={Boolean(control.value)} onValueChange={set} />;
  }
  // Options are compared by identity, and the original value is stored, not its text. Their texts
  // serve as keys and so must differ.
  if (control.kind === 'choice') {
    return (
      <View role="radiogroup" aria-label={control.label} style={styles.choices}>
        {control.options.map(option => (
          <Pressable
            key={String(option)}
            role="radio"
            aria-checked={option === control.value}
            onPress={() => set(option)}
            style={[styles.choice, option === control.value && styles.chosen]}
          >
            <Text style={option === control.value && styles.chosenText}>{String(option ?? 'none')}</Text>
          </Pressable>
        ))}
      </View>
    );
  }
  // Uncontrolled on purpose of typing: `1.` is stored as 1, and writing that back would erase the
  // point before the next digit.
  return (
    <TextInput
      aria-label={control.label}
      defaultValue={asText(control)}
      onChangeText={typed => set(fromText(control, typed))}
      style={styles.input}
    />
  );
};

export const ControlPanel = () => {
  // React compares snapshots by identity, so both stores must return the same array until
  // something changes.
  const controls = useSyncExternalStore(panel.subscribe, panel.controls);
  const entries = useSyncExternalStore(actionLog.subscribe, actionLog.entries);

  // Log keys count down from the length: three entries have keys 3, 2 and 1, and a fourth put in
  // front gets 4 while the others keep theirs.
  return (
    <View>
      {controls.map(control => (
        <View key={control.label} style={styles.row}>
          <Text style={styles.label}>{control.label}</Text>
          <Field control={control} />
        </View>
      ))}
      {entries.length > 0 && <Text style={styles.label}>Actions</Text>}
      <View role="log">
        {entries.map((entry, at) => (
          <Text key={entries.length - at} numberOfLines={2}>
            {entry}
          </Text>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { paddingVertical: 8 },
  label: { fontWeight: '600', marginBottom: 4 },
  input: { borderWidth: 1, borderColor: '#8a8f99', borderRadius: 6, padding: 10 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  choice: {
    borderWidth: 1,
    borderColor: '#8a8f99',
    borderRadius: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
  },
  chosen: { backgroundColor: '#1a1a1a' },
  chosenText: { color: '#fff' },
});
