/*
 * Checks when a press still counts as awaited: each case presses once on a mounted stack, does
 * something else, then asks the returned function. Staying put keeps it valid; moving to another
 * screen, pressing again or signing out ends it.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { forgetAccount } from '#/core/accountCleanup';
import { beginOpening } from './beginOpening';
import { container, jump, jumpWithin } from './jump';

const Screen = () => null;
const Root = createStackNavigator({ screens: { Dashboard: Screen, MyHealthHome: Screen } });
const Navigation = createStaticNavigation(Root);
jumpWithin(Root);

test.each<[string, () => unknown, boolean]>([
  ['waits where they pressed', () => {}, true],
  ['has opened another screen', () => jump('MyHealthHome'), false],
  ['has pressed something else since', beginOpening, false],
  ['has signed out', forgetAccount, false],
])('a patient who %s', async (_, meanwhile, isAwaited) => {
  render(<Navigation ref={container as never} />);
  const isStillAwaited = beginOpening();
  await act(async () => meanwhile());
  expect(isStillAwaited()).toBe(isAwaited);
});
