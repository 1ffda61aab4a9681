import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import type { DeviceId } from './deviceId.types';

export const deviceId: DeviceId = {
  // iOS has none between a restart and the first unlock.
  get: async () => (Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId()),
};
