/** The identity provider's redirect URI; the app's scheme is declared in the manifest. */
export const redirectUri = 'com.vozuridedidav.mobile://oauthredirect/';
