import { format } from 'date-fns/format';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Flex, Icon, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { timeOfDay } from '#/core/dates/moments';
import { type DayHours, openingStatus } from '#/core/facilities/openingHours';

interface HoursOfOperationProps {
  /** The week's seven days, Sunday first. */
  hoursOfOperation?: DayHours[] | null;
  canShowAllHours?: boolean;
}

/** "8 PM", or "8:30 PM" where there are minutes. */
const shortTime = (date: Date, day = '') =>
  format(date, day + (date.getMinutes() === 0 ? 'h aa' : 'h:mm aa'));

const hoursOf = ({ openingTime, closingTime }: DayHours) =>
  openingTime &&
  closingTime &&
  [openingTime, closingTime]
    .map(time => format(new Date(2000, 0, 1, ...timeOfDay(time)), 'h:mm aa'))
    .join(' - ');

/** Shows whether a place is open and until when; expands on press to the week's hours. */
export const HoursOfOperation = ({ hoursOfOperation, canShowAllHours = true }: HoursOfOperationProps) => {
  const [isExpanded, setExpanded] = useState(false);
  const now = new Date();
  const status = openingStatus(hoursOfOperation, now);
  if (!hoursOfOperation || !status) return null;

  const word = status.isOpen ? 'Open' : 'Closed';
  const next = status.isOpen
    ? `| Closes ${shortTime(status.closesAt)}`
    : `| Opens ${shortTime(status.opensAt, 'E ')}`;
  const today = now.getDay();
  const week = [...hoursOfOperation.slice(today), ...hoursOfOperation.slice(0, today)];

  const line = (
    <Flex flexDirection="row" alignItems="center" flexWrap="wrap">
      <Text
        variant={canShowAllHours ? 'body1Bold' : 'body2Bold'}
        color={status.isOpen ? 'statusPositive' : 'statusNegative'}
        style={styles.word}
      >
        {word}
      </Text>
      {!isExpanded && (
        <Text variant={canShowAllHours ? 'body1' : 'body2'} color="textPrimary">
          {next}
        </Text>
      )}
      {canShowAllHours && (
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={16}
          color="textPrimary"
          style={styles.chevron}
        />
      )}
    </Flex>
  );
  if (!canShowAllHours) return line;

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.toggle}
      >
        {line}
      </Pressable>
      {isExpanded && (
        <View style={styles.week}>
          {week.map((day, at) => {
            const hours = hoursOf(day);
            const look = at === 0 ? ({ variant: 'body1Bold', color: 'textNavyBlue' } as const) : undefined;
            return (
              hours && (
                <Flex key={day.dayOfWeek} flexDirection="row" justifyContent="space-between">
                  <Text {...look} textTransform="capitalize">
                    {day.dayOfWeek.toLowerCase()}
                  </Text>
                  <Text {...look}>{hours}</Text>
                </Flex>
              )
            );
          })}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  word: { marginRight: spacing.base },
  chevron: { marginLeft: spacing.base },
  toggle: { minHeight: 44, justifyContent: 'center' },
  week: { marginTop: spacing.condensed },
});
