/*
 * Shows ProviderAvailabilitiesList with its query variables driven by controls. Gender and
 * language start out undefined, which leaves them out of the filter, and the three time limits are
 * null until their switches are turned on.
 */
import { View } from 'react-native';
import { ProviderAvailabilitiesList } from '#/components/partial';
import { type DayOfWeek, Language, ProviderGender } from '#/core/schema/enumerations';
import { action, choice, date, list, number, storiesOf, text, toggle } from '#/storybook/runtime';

/**
 * Both controls are read on every call, so the date stays available while its switch is off. The
 * result is an ISO string in UTC, or null when the switch is off or the date is empty.
 */
const optionalMoment = (switchLabel: string, dateLabel: string) => {
  const isIncluded = toggle(switchLabel, false);
  const moment = date(dateLabel, new Date());
  return isIncluded && moment ? moment.toISOString() : null;
};

// A padding of 0 turns into undefined because of the || operator, so the list then gets no padding
// value at all.
storiesOf('Partial').add('ProviderAvailabilitiesList', () => (
  // Without a height of its own the list would grow inside the gallery and load every page.
  <View style={{ width: '100%', height: 540 }}>
    <ProviderAvailabilitiesList
      variables={{
        minStartTime: optionalMoment('includeMinStartTime', 'minStartTime'),
        maxStartTime: optionalMoment('includeMaxStartTime', 'maxStartTime'),
        minStartDate: optionalMoment('includeMinStartDate', 'minStartDate'),
        athenaId: text('athenaId'),
        gender: choice('gender', [undefined, ...Object.values(ProviderGender)], undefined),
        language: choice('language', [undefined, ...Object.values(Language)], undefined),
        daysOfWeek: list('daysOfWeek') as DayOfWeek[],
        querySelectedCalendarIds: false,
      }}
      onPressAvailabilitySlot={action('onPressAvailabilitySlot')}
      paddingHorizontal={number('paddingHorizontal', 24) || undefined}
    />
  </View>
));
