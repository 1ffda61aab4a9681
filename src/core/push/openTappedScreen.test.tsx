/*
 * Drives `openTappedScreen` against a small tab navigator mounted on the shared `container`, and
 * checks which route ends up focused. Messages is a tab only while the `HasMessages` context is
 * true, which imitates a flag that loads late. Fake timers carry both the deferred opening and the
 * wait for that tab.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { container, jump, jumpWithin } from '#/core/routing';
import { openTappedScreen } from './openTappedScreen';

const Screen = () => null;
const HasMessages = createContext(false);
const Tabs = createBottomTabNavigator({
  screens: {
    Dashboard: Screen,
    MyHealthHome: Screen,
    TelehealthPaymentInfo: Screen,
    Messages: { screen: Screen, if: () => use(HasMessages) },
  },
});
const Navigation = createStaticNavigation(Tabs);
jumpWithin(Tabs);

const app = (hasMessages: boolean) => (
  <HasMessages value={hasMessages}>
    <Navigation ref={container as never} />
  </HasMessages>
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const current = () => container.getCurrentRoute()?.name;

jest.useFakeTimers();

it.each([
  ['MyHealthHome', 'MyHealthHome'],
  ['TelehealthPaymentInfo', 'Dashboard'],
  ['unheardOf', 'Dashboard'],
])('a tap that names %s opens %s', async (named, opened) => {
  render(app(false));
  // Starts elsewhere, because the app opens on Dashboard: without this, a tap that did nothing
  // would pass too.
  if (opened === 'Dashboard') act(() => jump('MyHealthHome'));
  await pass(0);
  openTappedScreen(named);
  await pass(10);
  expect(current()).toBe(opened);
});

it.each<[string, string, (stop: () => void) => void]>([
  ['opens the messages once their tab appears', 'Messages', () => {}],
  ['opens nothing for a patient who has gone elsewhere', 'MyHealthHome', () => jump('MyHealthHome')],
  ['opens nothing for a patient who has signed out', 'Dashboard', stop => stop()],
])('a tap %s', async (_, opened, meanwhile) => {
  const { rerender } = render(app(false));
  const stop = openTappedScreen('Messages');
  await pass(10);
  act(() => meanwhile(stop));
  await pass(2000);
  // About 2010 ms have passed since the tap, within the 5000 ms that it waits, so the late tab
  // still counts unless the patient moved on or `stop` ran.
  rerender(app(true));
  await pass(10);
  expect(current()).toBe(opened);
});
