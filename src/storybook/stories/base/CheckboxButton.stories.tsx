/*
 * Shows a full-width checkbox button driven by the panel. A press is only logged; the checked
 * state follows the "Value" toggle, which feeds both props.
 */
import { StyleSheet, View } from 'react-native';
import { CheckboxButton } from '#/components/base';
import { action, storiesOf, toggle } from '#/storybook/runtime';

storiesOf('Base').add('CheckboxButton', () => {
  const value = toggle('Value', false);
  return (
    <View style={styles.wide}>
      <CheckboxButton
        label="Checkbox"
        checked={value}
        value={value}
        onValueChange={action('onValueChange')}
      />
    </View>
  );
});

const styles = StyleSheet.create({ wide: { width: '100%' } });
