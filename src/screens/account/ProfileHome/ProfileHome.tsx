import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Divider, RootView, Text } from '../../../components/base';
import { ProfileCard } from '../../../components/partial/ProfileCard';
import { usePatientDemographics } from '../../../core/account/demographics.serviceLayer';
import { AnalyticsUserFlow } from '../../../core/analytics/interactionEvents';
import { jump } from '../../../core/routing';
import { actions, selectors } from '../../../core/store/auth';
import { useThunkDispatch } from '../../../core/store/useThunkDispatch';
import { UnauthUserScreen } from '../../home/UnauthUserScreen/UnauthUserScreen';

/** Of the account tab, what a patient can't do without: the settings, and the way out. */
export const ProfileHome = () => {
  const { t } = useTranslation('screen-Profile-ProfileHome');
  const dispatch = useThunkDispatch();
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const { data } = usePatientDemographics({ skip: !isSignedIn });
  const { firstName, lastName } = data?.patient?.demographics ?? {};
  if (!isSignedIn) return <UnauthUserScreen analyticsFlow={AnalyticsUserFlow.MY_ACCOUNT} />;

  const logOut = async () => {
    await dispatch(actions.clearAuth());
    jump('Dashboard');
  };

  return (
    <RootView>
      {firstName && (
        <Text variant="title1" role="heading">
          {[firstName, lastName].filter(Boolean).join(' ')}
        </Text>
      )}
      <ProfileCard
        icon="account-setting"
        title={t('option.accountSettings.title')}
        onPress={() => jump(['BottomTabs', 'ProfileStack', 'AccountSettings'])}
      />
      <Divider />
      <ProfileCard icon="log-out" title={t('option.logOut.title')} onPress={logOut} />
    </RootView>
  );
};
