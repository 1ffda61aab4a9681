import { useTheme, WuiSkeleton } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';

const ROWS = 6;

/** Stands where a list will be while it is loading. */
export const ListLoading = () => {
  const { primitives } = useTheme().theme;
  const block = {
    startColor: primitives['--color-wr-onyx-10'],
    endColor: primitives['--color-wr-onyx-5'],
    fadeDuration: 1.2,
  };
  return (
    <View role="progressbar" aria-label="Loading">
      {Array.from({ length: ROWS }, (_, row) => (
        <View key={row} style={styles.row}>
          <WuiSkeleton {...block} width={168} height={8} style={styles.bar} />
          <WuiSkeleton {...block} width="100%" height={34} />
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingTop: 30 },
  bar: { marginBottom: 8 },
});
