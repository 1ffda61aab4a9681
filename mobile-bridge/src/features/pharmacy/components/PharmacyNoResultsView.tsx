import { getSpaceFromToken, themedStyles, useTheme, WuiIcon, WuiText } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { useApp } from '../../../contract';
import { ImagesAssets } from '../../../pictures';

const icons = {
  kestrel: { src: ImagesAssets.noResultsIconKestrel, size: 40 },
  wren: { src: ImagesAssets.noResultsIconWren, size: 60 },
};

export const PharmacyNoResultsView = () => {
  const { appContext } = useApp();
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.panel}>
      <WuiIcon.Simple {...icons[appContext]} />
      <WuiText role="heading" text="No results" textVariant="font-heading-3" />
      <WuiText text="Check your spelling, or try a different search" style={styles.text} />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    panel: {
      alignItems: 'center',
      gap: getSpaceFromToken(spacing['space-60']),
      paddingHorizontal: getSpaceFromToken(spacing['space-80']),
      paddingVertical: getSpaceFromToken(spacing['space-100']),
    },
    text: { width: '80%', textAlign: 'center' },
  }),
);
