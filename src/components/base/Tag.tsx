import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/components/theme';

/** A chip with a short label. */
export const Tag = ({ children }: { children?: ReactNode }) => <View style={styles.chip}>{children}</View>;

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    borderRadius: 12,
    paddingHorizontal: 10,
    paddingVertical: 2,
    backgroundColor: colors.brandPrimaryLight,
  },
});
