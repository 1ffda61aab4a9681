import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppContextType, useApp } from '../../../contract';
import { ListEmpty } from '../../../panels';
import { SvgAssets } from '../../../pictures';
import type { VisitTimeFrame } from '../records/Appointment';
import { useNavigateToBooking } from '../useNavigateToBooking';

const BookingInvitation = () => {
  const { t } = useTranslation('visits');
  const styles = getStylesWithTheme(useTheme().theme);
  const bookVisit = useNavigateToBooking();
  return (
    <View style={styles.invitation}>
      <WuiText text={t('emptyVisitsList.wren')} style={styles.text} />
      <WuiButton text={t('bookingText')} buttonSize="large" onPress={bookVisit} />
    </View>
  );
};

export const EmptyVisitsList = ({ type }: { type: VisitTimeFrame }) => {
  const { t } = useTranslation('visits');
  const { appContext } = useApp();
  return (
    <ScrollView>
      <ListEmpty
        title={t('emptyVisitsList.title', { timeFrame: t(type) })}
        iconWren={<SvgAssets.NoVisits />}
        content={appContext === AppContextType.kestrel ? t('emptyVisitsList.kestrel') : <BookingInvitation />}
      />
    </ScrollView>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    invitation: { width: '100%', gap: getSpaceFromToken(spacing['space-120']) },
    text: { textAlign: 'center' },
  }),
);
