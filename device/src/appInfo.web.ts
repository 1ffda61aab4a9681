import { expo } from '../../app.json';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = {
  name: expo.name,
  version: expo.version,
  applicationId: expo.scheme,
  platform: 'web',
};
