import { getSpaceFromToken, themedStyles, useTheme } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { Placeholder } from '../Placeholder';

const Lines = ({ count }: { count: number }) => (
  <View style={blockStyle}>
    <Placeholder width={75} height={LINE} />
    {Array.from({ length: count }, (_, line) => (
      <Placeholder key={line} width="100%" height={LINE} />
    ))}
  </View>
);

/** The skeleton of the visit detail screen. */
export const ListLoading = () => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View role="progressbar" aria-label="Loading" style={styles.screen}>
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

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    screen: {
      paddingTop: 30,
      alignItems: 'center',
      gap: GAP,
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
    },
  }),
);

const blockStyle = { width: '100%', gap: GAP } as const;
