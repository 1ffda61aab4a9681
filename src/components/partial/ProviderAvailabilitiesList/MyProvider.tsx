import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button, Divider, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { Availability } from '#/core/booking/availabilities.host';
import { type SearchVariables, useAvailabilitySearch } from '#/core/booking/availabilitySearch';
import { searchWindow } from '#/core/booking/searchDates';
import { jump } from '#/core/routing';
import { DayHeader } from './DayHeader';
import { type ReportPress, SmallNotice, VirtualCareAlternative, WindowText } from './notices';
import { ProviderAvailabilitiesListItem, type SlotProps } from './ProviderAvailabilitiesListItem';

interface MyProviderProps extends SlotProps {
  /** The first day with open slots in each of the provider's calendars. */
  pages: Availability[];
  variables: SearchVariables;
  reportPress: ReportPress;
  inset?: number;
}

/** The list header: the patient's own provider, then the heading for the other providers. */
export const MyProvider = ({ pages, variables, reportPress, ...rowProps }: MyProviderProps) => {
  const { t } = useTranslation('partial-ProviderAvailabilitiesList');
  const { setVariables } = useAvailabilitySearch();
  const { flowSessionId, minStartDate } = variables;

  const openOwnTimes = () =>
    jump('ProviderAvailabilities', { flowSessionId, disableConfirmAbandonDecisionSupport: true });

  const showMoreTimes = () => {
    reportPress('Show more times for my provider');
    openOwnTimes();
  };

  const showLaterTimes = () => {
    reportPress('Show times in the next 6 months');
    setVariables({ ...variables, minStartDate: searchWindow(minStartDate).nextMinStartDate });
    openOwnTimes();
  };

  return (
    <View>
      <Text variant="title1" role="heading" style={styles.title}>
        {t('myProvider.title')}
      </Text>
      {pages.map(availability => (
        <View key={availability.calendarId}>
          <DayHeader date={availability.date} />
          <ProviderAvailabilitiesListItem availability={availability} {...rowProps} />
          <Divider marginVertical="standard" />
        </View>
      ))}
      {pages.length > 0 ? (
        <Button variant="tertiary" title={t('myProvider.moreTimes.cta')} onPress={showMoreTimes} />
      ) : (
        <>
          <SmallNotice
            title={t('myProvider.noAvailability.title')}
            subtitle={<WindowText i18nKey="myProvider.noAvailability.message" minStartDate={minStartDate} />}
            ctaText={t('myProvider.noAvailability.cta')}
            onPressCta={showLaterTimes}
          />
          <VirtualCareAlternative reportPress={reportPress} />
        </>
      )}
      <Text variant="title1" role="heading" style={styles.title}>
        {t('otherProviders')}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({ title: { marginVertical: spacing.expanded } });
