import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '#/components/base';
import { DashboardCard } from '#/components/partial/DashboardCard';
import type { Routes } from '#/core/routing';
import { jump } from '#/core/routing/jump';
import { selectors } from '#/core/store/auth';
import { useVirtualCareTerms } from '#/core/telehealth/useVirtualCareTerms';
import { useQueryDashboard } from './dashboard.host';
import { reportPress } from './reportPress';
import { useCareAddress } from './useCareAddress';

/** In miles. */
const RADIUS = 50;

const explained = (text: string) => (
  <Text variant="body2" color="textInverse">
    {text}
  </Text>
);

/**
 * The three ways to get care. Each searches around the care-search address, and asks for one first if needed.
 */
export const CareCards = () => {
  const { t } = useTranslation('screen-Dashboard');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { isKnown, lat, lng } = useCareAddress();
  const { data, loading, error } = useQueryDashboard({ lat, lng, radius: RADIUS });
  const { readTerms, isReading } = useVirtualCareTerms();

  const search = (screen: keyof Routes, navigationFrom: string) =>
    isKnown ? jump(screen) : jump('SetAddress', { navigationFrom });

  const whyNoOffice = () => {
    if (loading) return t('option.appointment.loading');
    if (error) return t('option.appointment.error');
    return data?.facilities?.length === 0 && t('option.appointment.noFacilities');
  };
  const noOffice = whyNoOffice();
  const noUrgentCare = data?.urgentCareFacilities?.length === 0 && t('option.walkInCare.noneAvailable');

  const findUrgentCare = () => {
    reportPress('Find a Oriole');
    search('UrgentCareFacilities', 'Dashboard_FindOriole');
  };

  const scheduleVisit = () => {
    reportPress('Schedule a visit');
    search('DecisionFlow', 'Dashboard_ScheduleVisit');
  };

  const openVirtualCare = () => {
    reportPress('Get virtual urgent care');
    if (!isSignedIn) return jump(['OnboardingStack', 'OnboardingSignIn']);
    return readTerms(disclaimer => {
      if (disclaimer) jump('TelehealthTermsOfUse', { disclaimer });
      else search('TelehealthIntro', 'Dashboard_GetVirtualUrgentCare');
    });
  };

  return (
    <View>
      <DashboardCard
        icon="logo-location"
        title={t('option.walkInCare.title')}
        subTitle={t('option.walkInCare.subTitle')}
        disabled={Boolean(noUrgentCare)}
        popoverContent={noUrgentCare ? explained(noUrgentCare) : undefined}
        onPress={findUrgentCare}
      />
      <DashboardCard
        icon="calendar"
        title={t('option.appointment.title')}
        subTitle={t('option.appointment.subTitle')}
        disabled={Boolean(noOffice)}
        popoverContent={noOffice ? explained(noOffice) : undefined}
        onPress={scheduleVisit}
      />
      <DashboardCard
        icon="video-lite"
        title={t('option.virtualCare.title')}
        subTitle={t('option.virtualCare.subTitle')}
        showBorder={false}
        isLoading={isReading}
        onPress={openVirtualCare}
      />
    </View>
  );
};
