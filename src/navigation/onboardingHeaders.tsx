import { useQuery } from '@apollo/client/react';
import type { StackHeaderProps } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { BiometricsBackButton } from '#/components/partial/BiometricsBackButton';
import { ProgressBarHeader } from '#/components/partial/ProgressBarHeader';
import { userAccountQuery } from '#/core/account/userAccount.host';
import { isPhoneUnverified } from '#/core/account/verification.host';
import { jump } from '#/core/routing';
import { actions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { overScreen } from './headers';

const STEPS = 5;

/** These screens always show a back button, even when they are first in the stack. */
const always = { back: { title: undefined, href: undefined } };

const useSignOutToHome = () => {
  const dispatch = useThunkDispatch();
  return async () => {
    await dispatch(actions.clearAuth());
    jump('Dashboard');
  };
};

/**
 * Whether the patient signed up long ago and came by the link of an e-mail. Within a sign-up earlier steps lie beneath.
 */
const useIsFromLink = ({ navigation }: StackHeaderProps) => {
  const { data } = useQuery(userAccountQuery, { fetchPolicy: 'cache-only' });
  const [{ name, params }] = navigation.getState().routes;
  const isOpenedByLink = name === 'OnboardingEmailVerification' && Boolean(params && 'code' in params);
  return isOpenedByLink && !isPhoneUnverified(data?.viewer?.user?.account);
};

const ProgressHeader = ({ step, ...props }: StackHeaderProps & { step: number }) => {
  const isSignedIn = useSelector(selectors.isAuthenticatedSelector);
  const isFromLink = useIsFromLink(props);
  const signOutToHome = useSignOutToHome();
  return (
    <ProgressBarHeader
      {...props}
      {...always}
      screenCount={STEPS}
      screensCompleted={step}
      clearProcess={isSignedIn && !isFromLink ? signOutToHome : () => jump('Dashboard')}
    />
  );
};

const BiometricsHeader = (props: StackHeaderProps) => (
  <BiometricsBackButton
    {...props}
    {...always}
    onPressBack={props.navigation.goBack}
    onPressClose={useSignOutToHome()}
  />
);

const ErrorHeader = (props: StackHeaderProps) => (
  <BackButtonHeader {...props} {...always} onPress={useSignOutToHome()} />
);

export const generateProgressBar = (step: number) =>
  overScreen(props => <ProgressHeader {...props} step={step} />);
export const biometricsHeader = overScreen(props => <BiometricsHeader {...props} />);
export const demographicInfoHeader = overScreen(props => <BackButtonHeader {...props} icon="x" />);
export const errorHeader = overScreen(props => <ErrorHeader {...props} />);
