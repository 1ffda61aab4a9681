import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../theme';

/** A chip around a short text. */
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
