import { appInfo } from '@wren/device';
import { settings } from '#/core/settings';

/** Options shared by both clients: client name and version, and devtools access. */
export const clientOptions = {
  clientAwareness: { name: 'kestrel-mobile', version: appInfo.version },
  devtools: { enabled: settings.devMode },
};
