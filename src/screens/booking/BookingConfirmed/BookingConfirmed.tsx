/*
 * Confirms a booked visit with its day and provider, offers the calendar button and leads home.
 * The close icon, the closing button and going back all end in `goHome`, so the booking screen
 * beneath isn't shown again. The visit comes from a hook shared with the booking screens, and
 * without one this screen renders nothing.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Flex, Icon, IconButton, Text } from '#/components/base';
import { BottomButtons } from '#/components/partial';
import { colors, spacing } from '#/components/theme';
import { formatSlotStart } from '#/core/booking/formatSlot';
import { jump } from '#/core/routing';
import { DayTile } from '#/screens/booking/DayTile';
import { useReservedVisit } from '#/screens/booking/useReservedVisit';
import { AddToCalendar } from './AddToCalendar';
import { reportPress } from './reportPress';

/**
 * The current time differs from one call to the next, so the dashboard gets a changed parameter on
 * each return, even if it is already mounted.
 */
const goHome = () => jump('Dashboard', { refreshUpcomingAppointments: Date.now() });

/**
 * Returns a handler, so each button can report its own name; going back by the gesture or the
 * device's button isn't reported.
 */
const exitBy = (buttonName: string) => () => {
  reportPress(buttonName);
  goHome();
};

/** The screen beneath would offer to book the same visit again, so the back button and the swipe go home. */
const useBackGoesHome = () => {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // Just these two are stopped. Other removals must pass, including any that `goHome` itself
        // causes, or the screen could not be left.
        if (!['GO_BACK', 'POP'].includes(event.data.action.type)) return;
        // Without this the original action would go on as well and reveal the screen beneath.
        event.preventDefault();
        goHome();
      }),
    [navigation],
  );
};

/** The booked visit, with an offer to add it to the device's calendar. */
export const BookingConfirmed = () => {
  const { t } = useTranslation('screen-BookAppointment-BookingConfirmed');
  const { t: common } = useTranslation();
  // The status bar is mounted only in focus, so its light text doesn't stay on when another screen
  // is in front.
  const isFocused = useIsFocused();
  const visit = useReservedVisit(t('missingInformation'));
  // Has to stay above the early return: hooks must run on every render, and back then leads home
  // even without a visit.
  useBackGoesHome();
  if (!visit) return null;

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" backgroundColor="transparent" />}
      <IconButton
        icon="x"
        variant="secondaryInverse"
        aria-label={common('accessibility.close')}
        onPress={exitBy('Close (icon)')}
        style={styles.close}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Icon name="check-circle" size={40} color="textGreen" style={styles.check} />
        <Text variant="title1" color="textInverse" role="heading" textAlign="center" style={styles.title}>
          {t('title')}
        </Text>
        <Flex flexDirection="row">
          <DayTile slot={visit.slot} monthColor="black" />
          <Text color="textInverse" style={styles.description}>
            <Trans
              t={t}
              i18nKey="bookedAppointmentDescription"
              values={{
                date: formatSlotStart(visit.slot, 'EEEE, MMM do'),
                providerName: visit.provider?.nameWithDesignations ?? '',
                providerAddress: visit.provider?.shortAddress ?? '',
              }}
              components={{ bold: <Text variant="body1Bold" color="textInverse" /> }}
            />
          </Text>
        </Flex>
        <AddToCalendar visit={visit} />
      </ScrollView>
      <BottomButtons
        isTransparent
        primary={{ title: t('closeCta'), onPress: exitBy('Done'), style: styles.done }}
      />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.backgroundDarkNavy },
  close: { alignSelf: 'flex-start', margin: spacing.standard },
  content: { paddingHorizontal: spacing.gutter, paddingTop: '15%' },
  check: { alignSelf: 'center' },
  title: { marginTop: 40, marginBottom: 60 },
  description: { flex: 1 },
  done: { marginBottom: spacing.gutter },
});
