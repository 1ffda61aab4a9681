/*
 * Loads one centre by the id in the route and lays out its details. Two things load independently:
 * the centre, without which only a spinner shows, and the booking mode, which holds back
 * everything below the wait time. If the centre can't be loaded or doesn't exist, the screen
 * closes itself and an alert explains why.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { alerts } from '@wren/device';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Button, Divider, Flex, RootView, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { Alert } from '#/components/partial/Alert';
import { EstimatedWait } from '#/components/partial/EstimatedWait';
import { HoursOfOperation } from '#/components/partial/HoursOfOperation';
import { useQueryFacility } from '#/core/facilities/facility.host';
import { openingStatus } from '#/core/facilities/openingHours';
import { useRouteParams } from '#/core/routing';
import { EmbeddedScheduler } from './EmbeddedScheduler';
import { FacilitySummary } from './FacilitySummary';
import { openDirections } from './openDirections';
import { PublicSchedulerButton } from './PublicSchedulerButton';
import { useBookingMode } from './useBookingMode';

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Flex gap={2}>
    <Text variant="title3" role="heading">
      {title}
    </Text>
    {children}
  </Flex>
);

/** An urgent-care centre's details: address, wait time, booking, hours and services. */
export const UrgentCareFacility = () => {
  const { t } = useTranslation('screen-UrgentCareFacility');
  const navigation = useNavigation();
  const { id } = useRouteParams<'UrgentCareFacility'>();
  // The hours still reach the wait estimate when `isWaitOutdated` is set; only the number of
  // seconds is replaced with null.
  const { data, error, isWaitOutdated } = useQueryFacility(String(id));
  const facility = data?.facility;
  const bookingMode = useBookingMode();

  // A null facility means that the query found none, while undefined means that there is no answer
  // yet, so only null leaves. Focus is required because going back while another screen is on top
  // would close the wrong one; leaving then waits until focus returns. `useIsFocused` stands first
  // so that the hook is called on every render.
  const mustLeave = useIsFocused() && (Boolean(error) || facility === null);
  // An effect event, so that a new `t` or `navigation` doesn't run the effect again.
  const leave = useEffectEvent(() => {
    navigation.goBack();
    alerts.show(t('errorTitle'), t('errorDescription'));
  });
  // Depends on the flag alone: further renders while it stays true don't go back a second time or
  // repeat the alert.
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  // Also what shows after a failure without data, until going back takes effect.
  if (!facility) {
    return <ScreenSpinner />;
  }
  const { hoursOfOperation, supportedServices, waitTimeSeconds } = facility;

  // `'none'` is truthy, so directions, hours and services still appear when nothing can be booked;
  // only undefined holds them back. The public button stands above the directions and the embedded
  // scheduler below them.
  return (
    <RootView>
      <Flex gap={4}>
        <FacilitySummary facility={facility} />
        <Alert showIcon={false}>
          <Text variant="body2">{t('disclaimerEstimatedTime')}</Text>
        </Alert>
        <EstimatedWait
          label={t('estimatedWait')}
          hoursOfOperation={hoursOfOperation}
          waitTimeSeconds={isWaitOutdated ? null : waitTimeSeconds}
        />
        {/* All at once, or a late booking button would take the place of the one below it. */}
        {bookingMode && (
          <>
            {bookingMode === 'public' && <PublicSchedulerButton facility={facility} />}
            <Button
              variant="secondary"
              title={t('button.getDirections')}
              onPress={() => openDirections(facility)}
            />
            {bookingMode === 'embedded' && <EmbeddedScheduler facility={facility} />}
            {openingStatus(hoursOfOperation, new Date()) && (
              <Section title={t('label.hours')}>
                <HoursOfOperation hoursOfOperation={hoursOfOperation} />
              </Section>
            )}
            <Divider />
            {supportedServices && (
              <Section title={t('services')}>
                {supportedServices.map(service => (
                  <Text key={service}>{service}</Text>
                ))}
              </Section>
            )}
          </>
        )}
      </Flex>
    </RootView>
  );
};
