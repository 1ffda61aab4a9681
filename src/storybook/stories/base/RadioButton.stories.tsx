/*
 * Shows a full-width radio button whose checked state follows the "Value" toggle; a press is
 * logged and changes nothing else here.
 */
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/base';
import { action, storiesOf, toggle } from '#/storybook/runtime';

storiesOf('Base').add('RadioButton', () => {
  const value = toggle('Value', false);
  return (
    <View style={styles.wide}>
      <RadioButton label="Checkbox" checked={value} value={value} onValueChange={action('onValueChange')} />
    </View>
  );
});

const styles = StyleSheet.create({ wide: { width: '100%' } });
