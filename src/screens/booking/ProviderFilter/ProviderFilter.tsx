import { interactionAnalytics } from '@wren/device';
import { useTranslation } from 'react-i18next';
import { Divider, Flex, RootView } from '#/components/base';
import { BottomButtons } from '#/components/partial';
import { AnalyticsEvent, AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { DEFAULT_GEO_RADIUS } from '#/core/booking/availabilitySearch';
import { useGoBack, useRouteParams } from '#/core/routing';
import { useAvailabilitySearch } from '#/hooks';
import { GenderSection, LanguageSection, RadiusSection } from './providerSections';
import { getTimePeriod } from './timePeriods';
import { DateSection, TimeOfDaySection, WeekdaySection } from './timeSections';

const NO_FILTERS = {
  gender: null,
  language: null,
  daysOfWeek: null,
  minStartTime: null,
  maxStartTime: null,
  minStartDate: null,
};

/** Filters the slot search. Changes apply at once; "Filter" only tracks them and closes the screen. */
export const ProviderFilter = () => {
  const { t } = useTranslation('screen-ProviderFilter');
  const close = useGoBack();
  const { hideGeoRadius, hideGender, hideLanguages } = useRouteParams<'ProviderFilter'>();
  const { variables, geoRadius, setVariables, setGeoRadius } = useAvailabilitySearch();

  const filter = () => {
    void interactionAnalytics.logEvent(AnalyticsEvent.FILTER, {
      user_flow: AnalyticsUserFlow.SCHEDULE_VISIT,
      source: AnalyticsSource.PROVIDER_FILTER,
      radius: String(geoRadius),
      start_date: variables.minStartDate?.slice(0, 10) ?? null,
      days_of_week: variables.daysOfWeek?.join(',') || null,
      time_of_day: getTimePeriod(variables.minStartTime).toUpperCase(),
      gender: variables.gender,
      languages: variables.language,
      filter_type: 'provider',
    });
    close();
  };

  const clear = () => {
    setVariables({ ...variables, ...NO_FILTERS });
    setGeoRadius(DEFAULT_GEO_RADIUS);
    close();
  };

  return (
    <>
      <RootView edges={['left', 'right']}>
        <Flex gap={6}>
          {!hideGeoRadius && <RadiusSection />}
          <DateSection />
          <Divider />
          <WeekdaySection />
          <Divider />
          <TimeOfDaySection />
          {!hideGender && (
            <>
              <Divider />
              <GenderSection />
            </>
          )}
          {!hideLanguages && (
            <>
              <Divider />
              <LanguageSection />
            </>
          )}
        </Flex>
      </RootView>
      <BottomButtons
        primary={{ title: t('filter'), onPress: filter }}
        secondary={{ title: t('clear'), variant: 'text', onPress: clear }}
      />
    </>
  );
};
