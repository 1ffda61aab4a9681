import { appInfo } from '@wren/device';

/** How both clients name the app to the endpoints. */
export const clientIdentity = { name: 'kestrel-mobile', version: appInfo.version };
