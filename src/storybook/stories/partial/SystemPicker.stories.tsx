/*
 * Shows SystemPicker with three states to choose from. The wrapper holds the choice, because the
 * picker takes its value from outside.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SystemPicker } from '#/components/partial';
import { action, storiesOf, text } from '#/storybook/runtime';

/**
 * Label and value are the same text, so what is stored is also what is shown.
 */
const options = ['Arizona', 'New York', 'Texas'].map(label => ({ label, value: label }));
const onChange = action('onChange');

const SystemPickerExample = ({ placeholder }: { placeholder: string }) => {
  // Undefined until the first choice, which lets the placeholder show.
  const [value, setValue] = useState<string>();
  return (
    <SystemPicker
      accessibilityLabelPrefix="State"
      title="State"
      placeholder={placeholder}
      options={options}
      value={value}
      onChange={option => {
        onChange(option);
        // Only the option's value is stored, while the log above receives the whole option.
        setValue(option.value);
      }}
    />
  );
};

storiesOf('Partial').add('SystemPicker', () => (
  <View style={styles.wide}>
    <SystemPickerExample placeholder={text('Placeholder', 'Choose a state')} />
  </View>
));

const styles = StyleSheet.create({ wide: { width: '100%' } });
