import { applicationId, nativeApplicationVersion } from 'expo-application';
import { Platform } from 'react-native';
import { expo } from '../../app.json';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = {
  version: nativeApplicationVersion ?? expo.version,
  applicationId: applicationId ?? expo.scheme,
  platform: Platform.OS,
  platformVersion: String(Platform.Version),
};
