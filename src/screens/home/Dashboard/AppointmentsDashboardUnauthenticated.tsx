import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '#/components/base';
import { SignUpSignInButton } from '#/components/partial/SignUpSignInButton';
import { AnalyticsSource, AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { AppointmentsDashboardFaq } from './AppointmentsDashboardFaq';

const analyticsParams = { user_flow: AnalyticsUserFlow.HOME, source: AnalyticsSource.HOME };

/** Invites a guest to sign in. */
export const AppointmentsDashboardUnauthenticated = () => {
  const { t } = useTranslation('partial-appointmentDashboard');

  return (
    <>
      <View>
        <Text variant="title2" role="heading">
          {t('yourVisits')}
        </Text>
        <Text color="textSecondary">{t('signInToSeeAppointments')}</Text>
        <SignUpSignInButton ctaText={t('signIn')} analyticsParams={analyticsParams} />
      </View>
      <AppointmentsDashboardFaq />
    </>
  );
};
