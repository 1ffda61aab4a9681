/*
 * Loads one visit by its id and shows it as a card with the date, provider, place and an action
 * button. Until there is a result it shows a placeholder, and without a visit an error panel with
 * a retry. It tells its parent when loading has ended, so that the parent can wait for all its
 * cards.
 */
import { themedStyles, useLoadState, useTheme, WuiAvatar, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getAvatarImage } from '../../../pictures';
import { ActionButton } from '../actions/ActionButton';
import { DateVariant } from '../records/Appointment';
import { useAppointment } from '../records/useAppointment';
import { formatUpcomingVisitCardDate, getProviderName } from '../rules/visitTexts';
import { useUpcomingVisitsContext } from '../UpcomingVisitsContext';
import { CardFrame } from './CardFrame';
import { LocationText } from './LocationText';
import { UpcomingVisitCardLoading } from './UpcomingVisitCardLoading';
import { UpcomingVisitsError } from './UpcomingVisitsError';

interface UpcomingVisitCardProps {
  appointmentId: number;
  /**
   * Must keep its identity between renders: the effect below depends on it and would report again
   * for each new function.
   */
  onLoaded: () => void;
}

export const UpcomingVisitCard = ({ appointmentId, onLoaded }: UpcomingVisitCardProps) => {
  const styles = getStylesWithTheme(useTheme().theme);
  const { navigateToVisit } = useUpcomingVisitsContext();
  const query = useAppointment({ appointmentId });
  const visit = query.data;
  const { state, retry } = useLoadState(query, visit);

  // A failed request counts as loaded too. Otherwise one broken card would keep the parent waiting
  // forever.
  const isLoaded = state !== 'loading';
  useEffect(() => {
    if (isLoaded) onLoaded();
  }, [isLoaded, onLoaded]);

  if (state === 'loading') return <UpcomingVisitCardLoading />;
  // Tests the data and not the state, so a visit that is already there stays on screen if a later
  // request fails.
  if (!visit) {
    return (
      <CardFrame>
        <UpcomingVisitsError onRetry={retry} />
      </CardFrame>
    );
  }

  // Department and provider may be missing, as may the date text and the provider's name; each
  // text is left out on its own and the row still renders.
  const { department, provider, startDateTime, timezoneIana, visitType } = visit;
  const date = formatUpcomingVisitCardDate(startDateTime, timezoneIana, DateVariant.upcomingCard);
  const providerName = getProviderName(provider);
  return (
    <CardFrame>
      <Pressable
        role={navigateToVisit ? 'button' : undefined}
        disabled={!navigateToVisit}
        onPress={() => navigateToVisit?.(appointmentId)}
        style={styles.row}
      >
        <WuiAvatar source={getAvatarImage(department?.brand, provider?.imageUrl)} size="xl" />
        <View style={styles.texts}>
          {date && <WuiText text={date} textVariant="font-subheading-1" />}
          {providerName && <WuiText text={providerName} textVariant="font-body-2" style={styles.provider} />}
          <LocationText department={department} visitType={visitType} />
        </View>
      </Pressable>
      <ActionButton appointment={visit} />
    </CardFrame>
  );
};

/**
 * `flex: 1` gives the texts the width left beside the avatar, so long names wrap instead of
 * pushing past the card's edge.
 */
const getStylesWithTheme = themedStyles(({ colors }) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    texts: { flex: 1, gap: 2 },
    provider: { color: colors['color-text-secondary'] },
  }),
);
