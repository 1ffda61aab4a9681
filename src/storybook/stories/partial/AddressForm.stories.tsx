/*
 * Shows the address form with blank starting values and plays the part of a server. A submit is
 * logged, waits a second, and then puts the text of the serverError control into the form's
 * status.
 */
import { pause } from '@wren/device';
import { StyleSheet, View } from 'react-native';
import { AddressForm } from '#/components/forms/AddressForm';
import { action, storiesOf, text } from '#/storybook/runtime';

const NO_ADDRESS = { line1: '', line2: '', city: '', state: '', postalCode: '' };
const onSubmit = action('handleSubmit');

storiesOf('Partial').add('AddressForm', () => {
  const serverError = text('serverError');
  return (
    <View style={styles.screen}>
      <AddressForm
        initialValues={NO_ADDRESS}
        heading={text('heading', 'Home address')}
        submitText={text('submitText', 'Continue')}
        handleSubmit={async (address, { setStatus }) => {
          // Logged before the pause, so that the address appears at once while the handler's
          // promise is still pending.
          onSubmit(address);
          await pause(1000);
          // The message is the one read in the render that created this handler.
          setStatus({ serverError });
        }}
      />
    </View>
  );
});

// Extends to the preview's sides and bottom, as on a screen.
const styles = StyleSheet.create({
  screen: { flex: 1, alignSelf: 'stretch', marginHorizontal: -24, marginBottom: -24 },
});
