import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { allowAllPreferences } from '#/core/push/preferences';
import { store } from '#/core/store';
import { types as auth } from '#/core/store/auth';
import { actions as navigation } from '#/core/store/navigation';
import { actions as push } from '#/core/store/pushNotification';
import { useSwitchOnPreferences } from './useSwitchOnPreferences';

jest.mock('#/core/platform', () => ({ isAndroid: true, isIos: false }));
jest.mock('#/core/push/preferences');
const allow = jest.mocked(allowAllPreferences);

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const after = (change: Parameters<typeof store.dispatch>[0]) =>
  act(async () => {
    store.dispatch(change);
    await new Promise(resolve => setTimeout(resolve, 20));
  });

it('turns a patient’s notification preferences on once, retrying on the next screen after a failure', async () => {
  renderHook(useSwitchOnPreferences, { wrapper });
  await after(push.setPermission('granted'));
  await after(navigation.setCurrentRouteName('Dashboard'));
  expect(allow).not.toHaveBeenCalled();

  await after(navigation.setCurrentRouteName('OnboardingStatus'));
  await after({ type: auth.SET, payload: { userId: 'ana' } });
  expect(allow).not.toHaveBeenCalled();

  allow.mockRejectedValueOnce(new Error('Network request failed'));
  for (const screen of ['Dashboard', 'MyHealthHome', 'Dashboard']) {
    await after(navigation.setCurrentRouteName(screen));
  }
  expect(allow).toHaveBeenCalledTimes(2);
  expect(await AsyncStorage.getItem('permissionAskedBelowAndroid13')).toBe('true');
});
