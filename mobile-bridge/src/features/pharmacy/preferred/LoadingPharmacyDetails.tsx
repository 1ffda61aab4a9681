import { StyleSheet, View } from 'react-native';
import { ShimmerBlock } from '../../../panels';

const Section = ({ lines, width }: { lines: number; width: number }) => (
  <View style={styles.section}>
    <ShimmerBlock width={74} height={16} />
    {Array.from({ length: lines }, (_, line) => (
      <ShimmerBlock key={line} width={width} height={16} />
    ))}
  </View>
);

export const LoadingPharmacyDetails = () => (
  <View role="progressbar" aria-label="Loading" style={styles.column}>
    <ShimmerBlock width="100%" height={140} />
    <View style={styles.name}>
      <ShimmerBlock width={123} height={16} />
      <ShimmerBlock width={233} height={16} />
    </View>
    <Section lines={2} width={228} />
    <Section lines={5} width={320} />
  </View>
);

const styles = StyleSheet.create({
  column: { marginVertical: 40, marginHorizontal: 20, overflow: 'hidden' },
  name: { marginTop: 24, gap: 12, alignItems: 'center' },
  section: { marginTop: 32, gap: 12 },
});
