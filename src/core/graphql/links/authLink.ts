/*
 * Adds the bearer token, if there is one, and then the app key, each keeping the headers set
 * before it.
 */
import { ApolloLink } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { settings } from '#/core/settings';
import { bearerLink } from './bearerLink';

const appKeyLink = new SetContextLink(({ headers }) => ({
  headers: { ...headers, 'x-app-key': settings.identity.appKey },
}));

/** The headers of the service-layer endpoint. */
export const authLink = ApolloLink.from([bearerLink, appKeyLink]);
