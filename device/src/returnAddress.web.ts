import { servingAddress } from './world.web';

/** Where the identity provider sends the person when it is done. */
export const returnAddress = `${servingAddress}/oauthredirect/`;
