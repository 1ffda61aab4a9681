/*
 * Lets the user check the reserved visit and then books it. The visit comes from useReservedVisit,
 * and nothing is rendered while there is none. The bottom button reports the press and hands over
 * to tryBookAppointment, and the loading flag from the booking hook shows on that same button.
 */
import { useTranslation } from 'react-i18next';
import { Card, Flex, RootView, Text } from '#/components/base';
import { formStyles } from '#/components/forms/formStyles';
import { BottomButtons } from '#/components/partial';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { pressReporter } from '#/core/analytics/pressReporter';
import { formatSlotEnd, formatSlotStart } from '#/core/booking/formatSlot';
import { useAppointmentBooking } from '#/hooks';
import { DayTile } from '#/screens/booking/DayTile';
import { useBookingSteps } from '#/screens/booking/useBookingSteps';
import { useReservedVisit } from '#/screens/booking/useReservedVisit';

const reportPress = pressReporter(AnalyticsUserFlow.SCHEDULE_VISIT, AnalyticsSource.CONFIRM_DETAILS);

/** Shows the reserved slot and books it. */
export const ConfirmDetails = () => {
  const { t } = useTranslation('screen-BookAppointment-ConfirmDetails');
  const { loading } = useAppointmentBooking();
  const { tryBookAppointment } = useBookingSteps();
  const visit = useReservedVisit(t('missingInformation'));
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, whether or not there is a visit.
  if (!visit) return null;
  const { provider, slot, visitReason } = visit;

  const book = () => {
    reportPress('Schedule this appointment');
    // The promise is dropped, so nothing here waits for the outcome; the button follows the
    // loading flag instead.
    void tryBookAppointment();
  };

  // The day and the times are formatted separately from one slot: a visit from 9:00 to 9:30 in the
  // morning reads "9:00 AM - 9:30 AM" below its date. Without a provider, the name and address
  // lines stay empty.
  return (
    <>
      <RootView>
        <Text variant="title1" role="heading" style={formStyles.titlePadding}>
          {t('title')}
        </Text>
        <Flex gap={6}>
          <Card flexDirection="row">
            <DayTile slot={slot} monthColor="textSecondary" />
            <Flex flex={1}>
              <Text variant="body1Bold" color="textNavyBlue">
                {provider?.nameWithDesignations}
              </Text>
              <Text variant="body2" color="textSecondary">
                {formatSlotStart(slot, 'EEEE, MMMM d')}
              </Text>
              <Text variant="body2" color="textSecondary">
                {`${formatSlotStart(slot, 'h:mm a')} - ${formatSlotEnd(slot, 'h:mm a')}`}
              </Text>
              <Text variant="body2" color="textSecondary">
                {provider?.shortAddress}
              </Text>
            </Flex>
          </Card>
          <Card variant="secondary" gap={1}>
            <Text variant="body2Bold" color="textSecondary" role="heading">
              {t('reasonForVisit')}
            </Text>
            <Text>{visitReason}</Text>
          </Card>
        </Flex>
      </RootView>
      <BottomButtons primary={{ title: t('bookCta'), isLoading: loading, onPress: book }} />
    </>
  );
};
