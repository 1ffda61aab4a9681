/*
 * Stands in for a visit card while it loads. A circle and three bars of decreasing width follow
 * the layout of the avatar and texts, inside the same frame, so the content shifts little when it
 * arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '../Placeholder';
import { CardFrame } from './CardFrame';

export const UpcomingVisitCardLoading = () => (
  <CardFrame>
    <View role="progressbar" aria-label="Loading" style={styles.row}>
      <Placeholder width={56} height={56} borderRadius="full" />
      <View style={styles.texts}>
        <Placeholder width="80%" height={18} />
        <Placeholder width="55%" height={12} />
        <Placeholder width="40%" height={12} />
      </View>
    </View>
  </CardFrame>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 8 },
});
