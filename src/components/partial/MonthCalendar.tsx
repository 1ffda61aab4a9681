import { addMonths } from 'date-fns/addMonths';
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';
import { startOfMonth } from 'date-fns/startOfMonth';
import { memo, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { calendar, colors, spacing } from '#/components/theme';
import DateUtil from '#/core/dates/DateUtil';
import { fromDayKey, toDayKey } from './dayKey';

interface MonthCalendarProps {
  /** The selected day's key. */
  selected?: string;
  minDate?: Date;
  maxDate?: Date;
  /** How many past months the list includes. */
  pastScrollRange?: number;
  onDayPress: (dayKey: string) => void;
}

const MONTHS_AHEAD = 24;
const MONTH_HEIGHT = 436;
/** In per cent. With a seventh, rounding on some phones moves Saturday to the next row. */
const DAY_WIDTH = 14.28;

interface MonthProps {
  month: Date;
  /** Only set if the day is in this month. */
  selected?: string;
  firstDay?: string;
  lastDay?: string;
  onDayPress: (dayKey: string) => void;
}

const Month = memo(({ month, selected, firstDay, lastDay, onDayPress }: MonthProps) => {
  const today = toDayKey(new Date());
  const days = Array.from(
    { length: getDaysInMonth(month) },
    (_, at) => new Date(month.getFullYear(), month.getMonth(), at + 1),
  );

  return (
    <View style={styles.month}>
      <Text variant="title3" role="heading">
        {DateUtil.formatDate(month, 'MMMM yyyy')}
      </Text>
      <View style={styles.days}>
        {days.map((day, at) => {
          const key = toDayKey(day);
          const isSelected = key === selected;
          const isDisabled = Boolean((firstDay && key < firstDay) || (lastDay && key > lastDay));
          return (
            <Pressable
              key={key}
              role="radio"
              aria-label={DateUtil.formatDate(day, 'EEEE, MMMM d, yyyy') ?? key}
              aria-checked={isSelected}
              aria-disabled={isDisabled}
              disabled={isDisabled}
              onPress={() => onDayPress(key)}
              style={[styles.day, at === 0 && { marginLeft: `${day.getDay() * DAY_WIDTH}%` }]}
            >
              <View style={[styles.mark, key === today && styles.today, isSelected && styles.selected]}>
                <Text
                  style={[
                    key === today && styles.todayText,
                    isDisabled && styles.disabledText,
                    isSelected && styles.selectedText,
                  ]}
                >
                  {day.getDate()}
                </Text>
              </View>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
});

/** A vertically scrolling list of months for picking a day. */
export const MonthCalendar = ({
  selected,
  minDate,
  maxDate,
  pastScrollRange = 0,
  onDayPress,
}: MonthCalendarProps) => {
  const [thisMonth] = useState(() => startOfMonth(new Date()));
  const months = Array.from({ length: pastScrollRange + MONTHS_AHEAD + 1 }, (_, at) =>
    addMonths(thisMonth, at - pastScrollRange),
  );
  const [firstShown] = useState(() => {
    const ahead = selected ? differenceInCalendarMonths(fromDayKey(selected), thisMonth) : 0;
    return Math.min(Math.max(pastScrollRange + ahead, 0), months.length - 1);
  });

  return (
    <FlatList
      role="radiogroup"
      data={months}
      keyExtractor={toDayKey}
      initialScrollIndex={firstShown}
      initialNumToRender={2}
      windowSize={5}
      getItemLayout={(_, index) => ({ length: MONTH_HEIGHT, offset: index * MONTH_HEIGHT, index })}
      renderItem={({ item }) => (
        <Month
          month={item}
          selected={selected?.startsWith(toDayKey(item).slice(0, 7)) ? selected : undefined}
          firstDay={minDate && toDayKey(minDate)}
          lastDay={maxDate && toDayKey(maxDate)}
          onDayPress={onDayPress}
        />
      )}
      style={styles.list}
      contentContainerStyle={styles.months}
    />
  );
};

const { base, selectedText, today } = calendar['stylesheet.day.basic'];

const styles = StyleSheet.create({
  list: { width: '100%', maxHeight: 340 },
  // Together with the months' own margin, aligns the days with the weekday labels.
  months: { paddingHorizontal: spacing.standard },
  month: { height: MONTH_HEIGHT, ...calendar['stylesheet.calendar.main'].monthView },
  days: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 },
  day: { width: `${DAY_WIDTH}%`, height: 54, alignItems: 'center', justifyContent: 'center' },
  mark: { ...base, borderRadius: today.borderRadius },
  today,
  todayText: { color: calendar.todayTextColor },
  disabledText: { color: calendar.textDisabledColor, opacity: 0.5 },
  selected: { backgroundColor: calendar.selectedDayBackgroundColor, borderColor: colors.transparent },
  selectedText,
});
