import { useScrollToTop } from '@react-navigation/native';
import { useRetry } from '@wren/mobile-ui';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { myAccountEmptyState } from '#/asset/img/index.generated';
import { RootView } from '#/components/base';
import { EmptyStateCta } from '#/components/partial/EmptyStateCta';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import { selectors } from '#/core/store/auth';
import { BiometricAuthDebugger, PushDebugger } from '#/dev/panels';
import { PageSpinner } from '#/screens/account/pageParts';
import { UnauthUserScreen } from '#/screens/home/UnauthUserScreen/UnauthUserScreen';
import { LogOutCard } from './LogOutCard';
import { ProfileMenu } from './ProfileMenu';
import { VersionBlock } from './VersionBlock';

export const ProfileHome = () => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const insurance = useFeatureStatus(RemoteConfigKeys.INSURANCE, FeatureStatus.Enabled);
  const billing = useFeatureStatus(RemoteConfigKeys.BILLING, FeatureStatus.Enabled);
  const { data, loading, error, refetch } = usePatientDemographics({ skip: !isSignedIn });
  const { retry } = useRetry(refetch);
  const scroller = useRef<ScrollView>(null);
  useScrollToTop(scroller);
  if (!isSignedIn) return <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MY_ACCOUNT} />;

  const { firstName, lastName } = data?.patient?.demographics ?? {};
  const hasMenu = !loading && Boolean(firstName);
  const hasFailed = Boolean(error) || (!loading && !firstName);

  return (
    <RootView ref={scroller}>
      {hasFailed && (
        <EmptyStateCta
          fullWidth
          imageSource={myAccountEmptyState}
          title={t('error.title')}
          subtitle={error?.message}
          ctaText={t('error.ctaLabel')}
          onPressCta={retry}
        />
      )}
      {loading && <PageSpinner />}
      {!hasMenu && <LogOutCard />}
      {hasMenu && (
        <>
          <ProfileMenu name={`${firstName} ${lastName ?? ''}`} billing={billing} insurance={insurance} />
          <VersionBlock />
        </>
      )}
      {BiometricAuthDebugger && <BiometricAuthDebugger />}
      {PushDebugger && <PushDebugger />}
    </RootView>
  );
};
