import { StyleSheet, View } from 'react-native';
import { ShimmerBlock } from '../../../panels';

const BAR = 14;

type Width = `${number}%`;

const Rows = ({ heading, left, right }: { heading: Width; left: Width[]; right: Width[] }) => (
  <View style={styles.group}>
    <ShimmerBlock width={heading} height={BAR} />
    {[1, 2, 3].map(row => (
      <View key={row} style={styles.row}>
        <View style={styles.left}>
          {left.map(width => (
            <ShimmerBlock key={width} width={width} height={BAR} />
          ))}
        </View>
        <View style={styles.right}>
          {right.map(width => (
            <ShimmerBlock key={width} width={width} height={BAR} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

export const BillsAndPaymentLoading = () => (
  <View testID="bills-and-payment-loading" role="progressbar" aria-label="Loading" style={styles.page}>
    <ShimmerBlock width="65%" height={BAR} />
    <View style={styles.group}>
      <ShimmerBlock width="15%" height={BAR} />
      <ShimmerBlock width="55%" height={40} />
      <ShimmerBlock width="35%" height={BAR} />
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
