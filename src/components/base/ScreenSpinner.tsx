import { StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** A spinner in the middle of a screen that is loading. */
export const ScreenSpinner = () => (
  <View style={styles.centred}>
    <Spinner />
  </View>
);

const styles = StyleSheet.create({ centred: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
