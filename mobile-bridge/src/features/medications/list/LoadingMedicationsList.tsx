import { StyleSheet, View } from 'react-native';
import { ShimmerBlock } from '../../../panels';

const ROWS = 5;

export const LoadingMedicationsList = () => (
  <View role="progressbar" aria-label="Loading" style={styles.list}>
    {Array.from({ length: ROWS }, (_, row) => (
      <View key={row} style={styles.row}>
        <ShimmerBlock width={48} height={48} borderRadius={8} />
        <View style={styles.lines}>
          <ShimmerBlock width={248} height={16} />
          <ShimmerBlock width={124} height={16} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { marginTop: 24, overflow: 'hidden' },
  row: { flexDirection: 'row', padding: 20, gap: 18 },
  lines: { gap: 12 },
});
