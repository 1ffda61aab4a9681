import { getSpaceFromToken, useTheme } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '../Placeholder';

const Lines = ({ count }: { count: number }) => (
  <View style={styles.block}>
    <Placeholder width={75} height={LINE} />
    {Array.from({ length: count }, (_, line) => (
      <Placeholder key={line} width="100%" height={LINE} />
    ))}
  </View>
);

/** The shape of a visit's screen. */
export const ListLoading = () => {
  const { spacing } = useTheme().theme;
  return (
    <View
      role="progressbar"
      aria-label="Loading"
      style={[styles.screen, { paddingHorizontal: getSpaceFromToken(spacing['space-100']) }]}
    >
      <Placeholder width={90} height={90} borderRadius="full" />
      <Placeholder width={233} height={LINE} />
      <Placeholder width={123} height={LINE} />
      <Placeholder width={123} height={LINE} />
      <Lines count={1} />
      <Lines count={3} />
      <Lines count={3} />
      <Lines count={3} />
    </View>
  );
};

const LINE = 16;
const GAP = 12;

const styles = StyleSheet.create({
  screen: { paddingTop: 30, alignItems: 'center', gap: GAP },
  block: { width: '100%', gap: GAP },
});
