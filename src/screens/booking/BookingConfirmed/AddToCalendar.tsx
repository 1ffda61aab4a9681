/*
 * Offers a button that saves the booked visit to the device's calendar. A press reports itself,
 * checks the calendar permission, saves the event and shows a toast for the outcome; the button
 * shows as loading meanwhile.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { errorToast } from '#/core/toasts';
import { useToasts } from '#/hooks';
import type { ReservedVisit } from '#/screens/booking/useReservedVisit';
import { getAuthStatus, saveEventToDefaultCalendar } from './deviceCalendar';
import { reportPress } from './reportPress';

export const AddToCalendar = ({ visit: { provider, slot, visitReason } }: { visit: ReservedVisit }) => {
  const { t } = useTranslation('screen-BookAppointment-BookingConfirmed');
  const { showToast } = useToasts();
  const [isAdding, setIsAdding] = useState(false);

  const showError = (content: string) => showToast(errorToast(content));

  const add = async () => {
    reportPress('Add to calendar');
    setIsAdding(true);
    try {
      // Returning from inside `try` still runs `finally`, so the button stops loading after a
      // refusal too.
      if ((await getAuthStatus()) !== 'authorized') return showError(t('addToCalendar.permissionsError'));
      // The event needs the slot's times, while a missing provider just gives a blank title and
      // location.
      await saveEventToDefaultCalendar(provider?.nameWithDesignations ?? '', {
        startDate: new Date(slot.startAtUtc),
        endDate: new Date(slot.endAtUtc),
        location: provider?.shortAddress ?? '',
        notes: visitReason,
      });
      showToast({ content: <Text color="textNavyBlue">{t('addToCalendar.added')}</Text>, icon: 'thumbs-up' });
    } catch {
      // Reached when the permission check throws as well as when the save does, so both give the
      // same message.
      showError(t('addToCalendar.addingError'));
    } finally {
      setIsAdding(false);
    }
  };

  return (
    <Button
      variant="tertiaryInverse"
      title={t('addToCalendar.cta')}
      isLoading={isAdding}
      onPress={add}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { marginTop: spacing.gutter } });
