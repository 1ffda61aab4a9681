import { appInfo } from '@wren/device';
import { settings } from '../settings';

/** What both clients have in common: how they name the app to the endpoints, and who may look inside. */
export const clientOptions = {
  clientAwareness: { name: 'kestrel-mobile', version: appInfo.version },
  devtools: { enabled: settings.devMode },
};
