/*
 * Shows a picker with a generated list of options, and logs each change.
 */
import { StyleSheet, View } from 'react-native';
import { Picker } from '#/components/base';
import { action, slider, storiesOf, text, toggle } from '#/storybook/runtime';
import { inputContent } from './inputContent';

const onChange = action('onChange');

storiesOf('Base').add('Picker', () => {
  // The slider offers 0 to 20. At 5 the labels run from "Option 1" to "Option 5" and the values
  // from 0 to 4; at 0 the picker gets an empty list.
  const amount = slider('Amount', 5, { min: 0, max: 20 });
  return (
    <View style={styles.wide}>
      <Picker
        accessibilityLabel="Example"
        options={Array.from({ length: amount }, (_, at) => ({ label: `Option ${at + 1}`, value: at }))}
        before={inputContent('Before Content')}
        hasError={toggle('Has Error', false)}
        onChange={onChange}
        placeholder={text('Placeholder', 'Placeholder example')}
        title={text('Title', 'Example Title')}
      />
    </View>
  );
});

const styles = StyleSheet.create({ wide: { width: '100%' } });
