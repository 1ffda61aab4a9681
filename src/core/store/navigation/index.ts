/*
 * Keeps the name of the current route in the store and a copy of it in storage. The copy is
 * written when the action is created, not when it is reduced. A global reset sets the name back to
 * empty but leaves the copy.
 */
import StorageKeys from '#/core/StorageKeys';
import { mergingReducer } from '#/core/store/mergingReducer';
import { writeStored } from '#/core/store/persistence';

type State = { navigation: { currentRouteName: string } };

export const types = { SET_CURRENT_ROUTE_NAME: 'NAVIGATION::SET_CURRENT_ROUTE_NAME' } as const;

const setCurrentRouteName = (currentRouteName: string) => {
  // An empty name reaches the state only; storage keeps the last real route.
  if (currentRouteName) writeStored(StorageKeys.CURRENT_ROUTE_NAME, currentRouteName);
  return { type: types.SET_CURRENT_ROUTE_NAME, payload: { currentRouteName } };
};

export const actions = { setCurrentRouteName };

export const selectors = {
  navigationSelector: ({ navigation }: State) => navigation,
  currentRouteNameSelector: ({ navigation }: State) => navigation.currentRouteName,
};

export default mergingReducer({ currentRouteName: '' }, types);
