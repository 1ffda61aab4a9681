/*
 * Renders a developer panel whose buttons follow the sign-in state and the sign-up flag. A
 * signed-in user gets the token, sign-out and password shortcuts, a guest gets the two ways into
 * an account, and the status lines below read the same auth state through selectors. A press
 * mostly either dispatches an auth action or jumps to a screen, so the panel keeps no state of its
 * own and re-renders when a selected value changes.
 */
import { clipboard } from '@wren/device';
import { Features } from '@wren/mobile-bridge';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '#/components/base';
import { GetFeatureSignUpV2Enabled } from '#/core/flags/serverFlags';
import { jump } from '#/core/routing';
import { koloAuth } from '#/core/session/tokenStore';
import { actions as addressActions } from '#/core/store/address';
import { actions, selectors } from '#/core/store/auth';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { openFeature } from '#/hooks/bridge';
import { Panel, StatusLines } from './Panel';

/** The action creator writes to storage. It isn't dispatched, so the address stays until the next start. */
const resetAddress = () => {
  console.warn('Address reset, please force quit');
  addressActions.setAddress({ city: '', line1: '', state: '', postalCode: '', lat: 0, lng: 0 });
};

/**
 * Reads the token store at the moment of the press, not the Redux state on screen. With no stored
 * record, `?.` yields undefined and `??` turns that into an empty string, so `copy` still receives
 * a string.
 */
const copyAccessToken = async () => clipboard.copy((await koloAuth.getCurrent())?.accessToken ?? '');

/**
 * Dims while auth is loading instead of hiding, so the values stay readable. A guest sees the
 * single line "isAuthenticated: no"; the account fields are added once the user is signed in.
 */
const AuthStatus = () => {
  const isAuthenticated = useSelector(selectors.isAuthenticatedSelector);
  const isLoading = useSelector(selectors.isLoadingSelector);
  const userId = useSelector(selectors.userIdSelector);
  const email = useSelector(selectors.emailSelector);
  const linkedPhoneNumber = useSelector(selectors.linkedPhoneNumberSelector);
  const expiresAt = useSelector(selectors.expiresAtSelector);

  return (
    <View style={isLoading && styles.loading}>
      <StatusLines fields={{ isAuthenticated }} />
      {isAuthenticated && <StatusLines fields={{ userId, email, linkedPhoneNumber, expiresAt }} />}
    </View>
  );
};

/** Shows who is signed in, with shortcuts to the account flows, the gallery and the feature package. */
export const AuthDebugger = () => {
  const dispatch = useThunkDispatch();
  const isAuthenticated = useSelector(selectors.isAuthenticatedSelector);
  // Read once per render, so that both handlers and the email verification button below follow the
  // same flow.
  const isSignUpV2 = GetFeatureSignUpV2Enabled();

  // With the flag on, the press only opens a screen; with it off, it dispatches the auth action
  // instead. `resetPassword` branches the same way.
  const signUp = () => (isSignUpV2 ? jump('OnboardingSignUp') : dispatch(actions.signUp()));
  const resetPassword = () =>
    isSignUpV2 ? jump('ConfirmForgotPassword') : dispatch(actions.resetPassword());

  return (
    <Panel>
      <Button variant="text" title="Open Storybook" onPress={() => jump('Storybook')} />
      <Button variant="text" title="Open feature package" onPress={() => openFeature(Features.FeatureList)} />
      <Button variant="text" title="Reset Address" onPress={resetAddress} />
      {isAuthenticated ? (
        <>
          <Button variant="text" title="Refresh auth" onPress={() => dispatch(actions.refreshAuth())} />
          <Button variant="text" title="Sign Out" onPress={() => dispatch(actions.clearAuth())} />
          <Button variant="text" title="Reset Password" onPress={resetPassword} />
          <Button variant="text" title="Copy Access Token" onPress={copyAccessToken} />
          <Button variant="text" title="Open demographic form" onPress={() => jump('DemographicInfoStack')} />
          {isSignUpV2 && (
            <Button
              variant="text"
              title="Opt-in Email Ver"
              onPress={() => jump('OnboardingEmailVerification')}
            />
          )}
        </>
      ) : (
        <>
          <Button variant="text" title="Join Kestrel Health + Oriole" onPress={signUp} />
          <Button variant="text" title="Sign In" onPress={() => dispatch(actions.logIn())} />
        </>
      )}
      <AuthStatus />
    </Panel>
  );
};

const styles = StyleSheet.create({ loading: { opacity: 0.5 } });
