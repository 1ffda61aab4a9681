import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/**
 * A message thread and the account settings take the whole screen. The first screen of a tab, and every other tab,
 * has the bar.
 */
export const isTabBarShown = ({ index = 0, routes }: State) => {
  const { name, state } = routes[index];
  const [, second] = state?.routes ?? [];
  if (name === 'Messages') return !second;
  return name !== 'ProfileStack' || second?.name !== 'AccountSettings';
};
