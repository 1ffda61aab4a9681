/*
 * Builds the host client, whose links depend on their order. The token is refreshed before
 * `bearerLink` reads it, and the retry link stands above `bearerLink` so that a retry picks up the
 * new token. `sessionLink` supplies the `session_id` that `endpointLink` writes into the URL.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { clientOptions } from './clientOptions';
import { emptyAtAccountLeft } from './emptyAtAccountLeft';
import { createHostCache } from './hostCache';
import { bearerLink } from './links/bearerLink';
import { endpointLink } from './links/endpointLink';
import { sessionLink } from './links/sessionLink';
import TokenRefreshLink from './links/TokenRefreshLink';
import TokenRefreshOnErrorLink from './links/TokenRefreshOnErrorLink';
import { multipartTransport } from './transport';

const createClient = () =>
  new ApolloClient({
    ...clientOptions,
    cache: createHostCache(),
    link: ApolloLink.from([
      TokenRefreshLink,
      TokenRefreshOnErrorLink,
      bearerLink,
      sessionLink,
      endpointLink,
      multipartTransport,
    ]),
  });

/** The client of the host endpoint: account, dashboard, booking, facilities, flags and settings. */
export default emptyAtAccountLeft(createClient());
