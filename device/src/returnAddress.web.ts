import { servingAddress } from './world.web';

/** The identity provider's redirect URI. */
export const returnAddress = `${servingAddress}/oauthredirect/`;
