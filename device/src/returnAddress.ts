/** Where the identity provider sends the person when it is done; the app's own scheme stands in the manifest. */
export const returnAddress = 'com.vozuridedidav.mobile://oauthredirect/';
