import { StyleSheet, View } from 'react-native';
import { Shimmer } from '../Shimmer';

type Width = `${number}%`;

const Rows = ({ heading, left, right }: { heading: Width; left: Width[]; right: Width[] }) => (
  <View style={styles.group}>
    <Shimmer width={heading} />
    {[1, 2, 3].map(row => (
      <View key={row} style={styles.row}>
        <View style={styles.left}>
          {left.map(width => (
            <Shimmer key={width} width={width} />
          ))}
        </View>
        <View style={styles.right}>
          {right.map(width => (
            <Shimmer key={width} width={width} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

export const BillsAndPaymentLoading = () => (
  <View testID="bills-and-payment-loading" role="progressbar" aria-label="Loading" style={styles.page}>
    <Shimmer width="65%" />
    <View style={styles.group}>
      <Shimmer width="15%" />
      <Shimmer width="55%" height={40} />
      <Shimmer width="35%" />
    </View>
    <Rows heading="8%" left={['80%', '30%', '55%']} right={['70%', '60%']} />
    <Rows heading="30%" left={['60%', '20%']} right={['60%']} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: 24, padding: 20, overflow: 'hidden' },
  group: { gap: 12 },
  row: { flexDirection: 'row' },
  left: { flex: 2, gap: 6 },
  right: { flex: 1, gap: 6, alignItems: 'flex-end' },
});
