import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { type PermissionStatus, permissions } from '@wren/device';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetReducer, store } from '#/core/store';
import { types as authTypes } from '#/core/store/auth';
import { useMessagesNotification } from './useMessagesNotification';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));
const DAY = 86_400_000;

beforeEach(async () => {
  store.dispatch(resetReducer());
  store.dispatch({ type: authTypes.SET, payload: { userId: 'ana' } });
  await AsyncStorage.clear();
});

it.each<[PermissionStatus, string | undefined, number | undefined, boolean]>([
  ['denied', undefined, undefined, false],
  ['denied', 'many', undefined, false],
  ['denied', '1', 1, true],
  ['denied', '2', undefined, true],
  ['denied', '2', 179, false],
  ['denied', '2', 181, true],
  ['blocked', '1', 1, false],
  ['granted', '1', 1, false],
])('%s, %s times "not now", %s days ago: asks %s', async (permission, skips, days, asks) => {
  jest.spyOn(permissions, 'notifications').mockResolvedValue(permission);
  if (skips) await AsyncStorage.setItem('KOLO::PERMISSION_SKIP_COUNT', skips);
  if (days) await AsyncStorage.setItem('permissionSkipTimestamp', `${Date.now() - days * DAY}`);
  const { result } = renderHook(useMessagesNotification, { wrapper });
  await settle();
  expect(result.current.isModalVisible).toBe(asks);
  if (!asks) return;
  act(() => result.current.handleSkip());
  expect(result.current.isModalVisible).toBe(false);
  await settle();
  expect(await AsyncStorage.getItem('KOLO::PERMISSION_SKIP_COUNT')).toBe(`${Number(skips) + 1}`);
});
