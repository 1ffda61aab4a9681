import { StyleSheet, View } from 'react-native';
import { ShimmerBlock } from './ShimmerBlock';

const ROWS = 6;

/** The skeleton of a list. */
export const ListLoading = () => (
  <View role="progressbar" aria-label="Loading">
    {Array.from({ length: ROWS }, (_, row) => (
      <View key={row} style={styles.row}>
        <ShimmerBlock width={168} height={8} style={styles.bar} />
        <ShimmerBlock width="100%" height={34} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingTop: 30 },
  bar: { marginBottom: 8 },
});
