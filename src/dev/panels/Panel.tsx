/*
 * Gives the debug panels a common frame and a plain way to print named values.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';

export const Panel = ({ children }: { children: ReactNode }) => <View style={styles.panel}>{children}</View>;

/**
 * React renders nothing for true or false, so flags are spelled out: `{ isEnrolled: false }` reads
 * "isEnrolled: no". A null value leaves just the label.
 */
const yesOrNo = (flag: boolean) => (flag ? 'yes' : 'no');

/** Renders a "name: value" line per field. */
export const StatusLines = ({ fields }: { fields: Record<string, string | boolean | null> }) =>
  Object.entries(fields).map(([name, value]) => (
    <Text key={name}>
      {name}: {typeof value === 'boolean' ? yesOrNo(value) : value}
    </Text>
  ));

const styles = StyleSheet.create({
  panel: {
    marginVertical: spacing.gutter / 2,
    padding: spacing.gutter,
    gap: spacing.gutter / 2,
    backgroundColor: colors.backgroundSecondary,
  },
});
