import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { Platform } from 'react-native';
import { expo } from '../../app.json';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = {
  version: nativeApplicationVersion ?? expo.version,
  buildNumber: nativeBuildVersion ?? '0',
  applicationId: applicationId ?? expo.scheme,
  platform: Platform.OS,
  platformVersion: String(Platform.Version),
};
