import { serverUrl } from './world.web';

/** The identity provider's redirect URI. */
export const redirectUri = `${serverUrl}/oauthredirect/`;
