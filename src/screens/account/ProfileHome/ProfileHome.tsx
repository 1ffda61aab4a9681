/*
 * Shows the account screen: a separate screen for guests, and for a signed-in user the menu headed
 * by the patient's name. The demographics query drives a load state, which picks between an error
 * panel with a retry, a spinner and the menu. The two feature flags are read here and handed down
 * to the menu.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useLoadState } from '@wren/mobile-ui';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { myAccountEmptyState } from '#/asset/img/index.generated';
import { RootView } from '#/components/base/RootView';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { EmptyStateCta } from '#/components/partial/EmptyStateCta';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import { AnalyticsUserFlow } from '#/core/analytics/interactionEvents';
import { FeatureStatus, RemoteConfigKeys } from '#/core/flags/remoteSwitches';
import { useFeatureStatus } from '#/core/flags/useFeatureStatus';
import { selectors } from '#/core/store/auth';
import { BiometricAuthDebugger, PushDebugger } from '#/dev/panels';
import { UnauthUserScreen } from '#/screens/home/UnauthUserScreen/UnauthUserScreen';
import { LogOutCard } from './LogOutCard';
import { ProfileMenu } from './ProfileMenu';
import { VersionBlock } from './VersionBlock';

export const ProfileHome = () => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const insurance = useFeatureStatus(RemoteConfigKeys.INSURANCE, FeatureStatus.Enabled);
  const billing = useFeatureStatus(RemoteConfigKeys.BILLING, FeatureStatus.Enabled);
  // Hooks must run in the same order on every render, so the guest case is handled by skipping the
  // query here and returning only after the last hook.
  const result = usePatientDemographics({ skip: !isSignedIn });
  const { firstName, lastName } = result.data?.patient?.demographics ?? {};
  // An empty first name is passed as undefined, the same as a missing one, so it doesn't pass for
  // loaded content.
  const { state, retry } = useLoadState(result, firstName || undefined);
  const scroller = useRef<ScrollView>(null);
  useScrollToTop(scroller);
  if (!isSignedIn) return <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MY_ACCOUNT} />;

  // Log-out has its own card outside the content state because ProfileMenu, which ends with one,
  // isn't mounted then; a user whose details fail to load can still log out.
  return (
    <RootView ref={scroller}>
      {(state === 'failed' || state === 'empty') && (
        <EmptyStateCta
          fullWidth
          imageSource={myAccountEmptyState}
          title={t('error.title')}
          subtitle={result.error?.message}
          ctaText={t('error.ctaLabel')}
          onPressCta={retry}
        />
      )}
      {state === 'loading' && <ScreenSpinner />}
      {state !== 'content' && <LogOutCard />}
      {state === 'content' && (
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
