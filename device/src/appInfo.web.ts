import { expo } from '../../app.json';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = {
  version: expo.version,
  buildNumber: '0',
  applicationId: expo.scheme,
  platform: 'web',
  platformVersion: '',
};
