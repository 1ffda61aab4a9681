import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Divider, Text } from '#/components/base';
import { SheetTitle } from '#/components/base/SheetTitle';
import { spacing } from '#/components/theme';
import DateUtil, { dayOfWeekMap } from '#/core/dates/DateUtil';
import type { DayOfWeek } from '#/core/schema/enumerations';
import { BottomButtons } from './BottomButtons';
import { toDayKey } from './dayKey';
import { MonthCalendar } from './MonthCalendar';

interface CalendarDateFilterProps {
  /** A day such as "January 5, 2024". */
  selectedDate?: string;
  minDate?: Date;
  maxDate?: Date;
  pastScrollRange?: number;
  /** Called with the chosen day, such as "2024-01-05". */
  onConfirm: (dayKey: string) => void;
  onClear: () => void;
  onClose: () => void;
}

const weekdays = Object.keys(dayOfWeekMap) as DayOfWeek[];

const keyOf = (selectedDate?: string) => {
  const date = selectedDate && DateUtil.parseDate(selectedDate, 'LLLL d, y');
  return date instanceof Date ? toDayKey(date) : undefined;
};

/** A sheet for picking a day from a calendar. The parent closes it. */
export const CalendarDateFilter = ({
  selectedDate,
  onConfirm,
  onClear,
  onClose,
  ...calendar
}: CalendarDateFilterProps) => {
  const { t } = useTranslation('partial-CalendarDateFilter');
  const [selected, setSelected] = useState(() => keyOf(selectedDate));

  return (
    <View role="dialog" aria-label={t('selectDate')} style={styles.yielding}>
      <SafeAreaView edges={['left', 'right']} style={styles.yielding}>
        <SheetTitle title={t('selectDate')} size="large" onClose={onClose} />
        <View style={styles.week} aria-hidden>
          {weekdays.map(day => (
            <Text key={day} variant="body2" color="textSecondary" textAlign="center" style={styles.weekday}>
              {DateUtil.translateWeekday(day, 'ccccc')}
            </Text>
          ))}
        </View>
        <Divider />
        <MonthCalendar {...calendar} selected={selected} onDayPress={setSelected} />
      </SafeAreaView>
      <BottomButtons
        primary={{
          title: t('done'),
          isDisabled: !selected,
          onPress: () => selected && onConfirm(selected),
        }}
        secondary={{ title: t('clear'), variant: 'text', onPress: onClear }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // On a short screen the calendar shrinks, never the buttons.
  yielding: { flexShrink: 1 },
  week: { flexDirection: 'row', marginHorizontal: spacing.gutter, paddingBottom: spacing.gutter },
  weekday: { flex: 1 },
});
