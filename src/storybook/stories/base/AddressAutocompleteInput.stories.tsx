/*
 * Shows the address input with text below it, so that the dropdown can be seen lying over other
 * content.
 */
import { StyleSheet, View } from 'react-native';
import { AddressAutocompleteInput, Text } from '#/components/base';
import { extractAddress } from '#/core/places/extractAddress';
import { storiesOf } from '#/storybook/runtime';

// The details may be absent, so address parts are extracted and logged only when they came with
// the selection.
storiesOf('Base').add('AddressAutocompleteInput', () => (
  <View style={styles.wide}>
    <AddressAutocompleteInput
      onSelect={(_place, details) => {
        if (details) console.warn('address selected!', extractAddress(details.address_components));
      }}
    />
    <Text>
      Hey! This text is below the autocomplete. This shows the aboslute positioning and z-index on the
      dropdown.
    </Text>
  </View>
));

const styles = StyleSheet.create({ wide: { width: '100%' } });
