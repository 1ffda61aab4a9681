import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { colors, spacing } from '#/components/theme';
import { formatISODateTimeString } from '#/core/dates/formatISODateTimeString';

/** Stretches across the list's `inset`, so that it covers the rows that scroll beneath it. */
export const DayHeader = ({ date, inset = 0 }: { date: string; inset?: number }) => (
  <View style={[styles.header, { marginHorizontal: -inset, paddingHorizontal: inset }]}>
    <Text variant="body2Bold" color="textSecondary" role="heading">
      {formatISODateTimeString(date, 'EEEE, MMMM d')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: {
    paddingBottom: spacing.condensed,
    marginBottom: spacing.standard,
    backgroundColor: colors.backgroundPrimary,
  },
});
