/*
 * Shows CtaCard with its three texts open to editing and its button press logged. The wrapper
 * gives the card the full width of the preview.
 */
import { StyleSheet, View } from 'react-native';
import { CtaCard } from '#/components/partial';
import { action, storiesOf, text } from '#/storybook/runtime';

storiesOf('Partial').add('CtaCard', () => (
  <View style={styles.wide}>
    <CtaCard
      title={text('title', 'An introduction up top')}
      subTitle={text('subTitle', 'And some additional explanation before…')}
      buttonTitle={text('buttonTitle', 'The CTA!')}
      onPressButton={action('onPressButton')}
    />
  </View>
));

const styles = StyleSheet.create({ wide: { width: '100%' } });
