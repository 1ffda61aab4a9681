import { useTranslation } from 'react-i18next';
import { Icon, Radio, Text } from '#/components/base';
import { ChooserField } from '#/components/base/ChooserField';
import { CalendarDateFilter, FilterItem } from '#/components/partial';
import { FilterSection } from '#/components/partial/FilterSection';
import { useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { dayOf, toMinStartDate } from '#/core/booking/searchDates';
import DateUtil from '#/core/dates/DateUtil';
import { useScreenDialog } from '#/core/dialogs';
import type { DayOfWeek } from '#/core/schema/enumerations';
import { getTimePeriod, PERIOD_NAMES, type TimePeriod, timePeriods } from './timePeriods';

const DAYS_OF_WEEK: DayOfWeek[] = [
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
  'SATURDAY',
  'SUNDAY',
];

export const DateSection = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const { variables, setMinStartDate } = useAvailabilitySearch();
  const { showDialog, hideDialog } = useScreenDialog();
  const selectedDate = DateUtil.formatDate(dayOf(variables.minStartDate ?? ''), 'LLLL d, y') ?? '';

  const openCalendar = () => {
    const choose = (minStartDate: string | null) => {
      hideDialog();
      setMinStartDate(minStartDate);
    };
    showDialog({
      variant: 'sheet',
      content: (
        <CalendarDateFilter
          selectedDate={selectedDate}
          minDate={new Date()}
          pastScrollRange={0}
          onConfirm={day => choose(toMinStartDate(day))}
          onClear={() => choose(null)}
          onClose={hideDialog}
        />
      ),
    });
  };

  return (
    <FilterSection title={t('fromDate')}>
      <ChooserField
        before={<Icon name="calendar" />}
        text={selectedDate}
        placeholder={t('earliestAvailable')}
        accessibilityLabel={selectedDate || t('earliestAvailable')}
        onPress={openCalendar}
      />
    </FilterSection>
  );
};

export const WeekdaySection = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const { variables, setDaysOfWeek } = useAvailabilitySearch();
  const days = variables.daysOfWeek ?? [];

  const toggle = (day: DayOfWeek) =>
    setDaysOfWeek(days.includes(day) ? days.filter(other => other !== day) : [day, ...days]);

  return (
    <FilterSection title={t('dayOfWeek')}>
      {DAYS_OF_WEEK.map(day => (
        <FilterItem
          key={day}
          label={<Text variant="body1Bold">{DateUtil.translateWeekday(day)}</Text>}
          checked={days.includes(day)}
          onPress={() => toggle(day)}
        />
      ))}
    </FilterSection>
  );
};

export const TimeOfDaySection = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const { variables, setVariables } = useAvailabilitySearch();

  const choose = (period: TimePeriod) => {
    const { startTimeString, endTimeString } = timePeriods[period];
    setVariables({ ...variables, minStartTime: startTimeString, maxStartTime: endTimeString });
  };

  return (
    <FilterSection title={t('timeOfDay')}>
      {PERIOD_NAMES.map(period => (
        <FilterItem
          key={period}
          label={
            <>
              <Text variant="body1Bold">{t(`time.${period}.label`)}</Text>
              <Text variant="body2" color="textSecondary">
                {t(`time.${period}.description`)}
              </Text>
            </>
          }
          toggleComponent={Radio}
          checked={period === getTimePeriod(variables.minStartTime)}
          onPress={() => choose(period)}
        />
      ))}
    </FilterSection>
  );
};
