import { getSpaceFromToken, themedStyles, useTheme, WuiText } from '@wren/mobile-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A section of the visit detail screen. */
export const DetailSection = ({ title, children }: { title?: string; children: ReactNode }) => {
  const styles = getStylesWithTheme(useTheme().theme);
  return (
    <View style={styles.section}>
      {title && <WuiText role="heading" text={title} textVariant="font-heading-4" />}
      {children}
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    section: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-80']),
      gap: getSpaceFromToken(spacing['space-60']),
    },
  }),
);
