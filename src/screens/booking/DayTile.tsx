import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { type Color, colors, spacing } from '#/components/theme';
import type { TimeSlot } from '#/core/booking/availabilities.host';
import { formatSlotStart } from '#/core/booking/formatSlot';

/** The slot's day as a calendar tile. Hidden from screen readers: the date is written out next to it. */
export const DayTile = ({ slot, monthColor }: { slot: TimeSlot; monthColor: Color }) => (
  <View aria-hidden style={styles.tile}>
    <Text variant="title3" color="textDarkNavy">
      {formatSlotStart(slot, 'dd')}
    </Text>
    <Text variant="body2" color={monthColor} textTransform="uppercase">
      {formatSlotStart(slot, 'MMM')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: 56,
    height: 56,
    marginRight: spacing.standard,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandPrimaryLight,
  },
});
