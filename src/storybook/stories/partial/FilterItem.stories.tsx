/*
 * Shows FilterItem with either a checkbox or a radio button as its mark. The checked state comes
 * from the control alone, so a press is logged but doesn't change it.
 */
import { StyleSheet, View } from 'react-native';
import { Checkbox, Radio, Text } from '#/components/base';
import { FilterItem } from '#/components/partial';
import { action, choice, storiesOf, text, toggle } from '#/storybook/runtime';

/**
 * Maps each option's name to the component itself, which FilterItem receives unrendered.
 */
const marks = { Checkbox, Radio };
const onValueChange = action('onValueChange');

storiesOf('Partial').add('FilterItem', () => (
  <View style={styles.wide}>
    <FilterItem
      toggleComponent={marks[choice('Toggle Component', ['Checkbox', 'Radio'] as const, 'Checkbox')]}
      checked={toggle('Checked', false)}
      label={<Text>{text('Label', 'Example label')}</Text>}
      onValueChange={onValueChange}
    />
  </View>
));

const styles = StyleSheet.create({ wide: { width: '100%' } });
