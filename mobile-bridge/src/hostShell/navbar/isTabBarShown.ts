import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/**
 * A message thread and the account settings are full-screen. A tab's first screen, and every other tab, shows
 * the bar.
 */
export const isTabBarShown = ({ index = 0, routes }: State) => {
  const { name, state } = routes[index];
  const [, second] = state?.routes ?? [];
  if (name === 'Messages') return !second;
  return name !== 'ProfileStack' || second?.name !== 'AccountSettings';
};
