import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createElement } from 'react';
import { AppRegistry, ScrollView } from 'react-native';
import { expo } from '../../app.json';
import { container } from '../../src/core/routing';
import { getTokenFromPassword } from '../../src/core/session/tokenRequests';
import { koloAuth, recordOf } from '../../src/core/session/tokenStore';
import { actions } from '../../src/core/store/appConfig';
import { phone } from '../native/phone';
import { press } from './actions';

type Patient = { email: string; password: string };

const registerComponent = jest.spyOn(AppRegistry, 'registerComponent');

/** Starts the app from its entry file, by the name that the native projects use. */
export const launch = async () => {
  require('../../index');
  const [, getApp] = registerComponent.mock.calls.find(([name]) => name === expo.name)!;
  render(createElement(getApp()));
  const intro = await waitFor(() => screen.UNSAFE_getByType('LottieView' as never));
  fireEvent(intro, 'animationFinish', false);
};

/** Launches as a fresh install and passes the tutorial, up to the offer to sign in. */
export const launchNewApp = async () => {
  await launch();
  await screen.findByRole('button', { name: 'Skip' });
  const pager = screen.UNSAFE_getByType(ScrollView);
  fireEvent(pager, 'layout', { nativeEvent: { layout: { width: 390, height: 600 } } });
  fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x: 780 } } });
  await press('Get started');
};

/** Presses "Sign in" and fills in the identity provider's pages. */
export const signIn = async ({ email, password }: Patient) => {
  phone.signInFields = { email, password, code: '123456' };
  await press('Sign in');
};

/** Call before launching: stores this patient's session, as after an earlier sign-in. */
export const keepSignedIn = async ({ email, password }: Patient) => {
  const { access_token, refresh_token } = await getTokenFromPassword(email, password);
  await koloAuth.replace(recordOf(access_token, refresh_token));
  actions.setAppLaunchedStorage(true);
};

export const currentScreen = () => (container.isReady() ? container.getCurrentRoute()?.name : undefined);

/** Waits until the screen with that route name is in front. */
export const expectScreen = (name: string) => waitFor(() => expect(currentScreen()).toBe(name));

/** Starts the app as a returning patient, and resolves when home shows. */
export const launchSignedIn = async (patient: Patient) => {
  await keepSignedIn(patient);
  await launch();
  await screen.findByRole('heading', { name: 'Book a visit' });
  // A jump made before the navigators' mount effects have run is lost.
  await act(async () => {});
};
