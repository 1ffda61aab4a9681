import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { settings } from '#/core/settings';
import { clientOptions } from './clientOptions';
import { emptyAtAccountLeft } from './emptyAtAccountLeft';
import { authLink } from './links/authLink';
import { checkTokenLink } from './links/checkTokenLink';
import { errorLoggerLink } from './links/errorLoggerLink';
import TokenRefreshLink from './links/TokenRefreshLink';
import { jsonTransport } from './transport';

const createB2CClient = () =>
  new ApolloClient({
    ...clientOptions,
    cache: new InMemoryCache({
      // The service's ids aren't unique: two doses of a vaccine share theirs.
      dataIdFromObject: () => undefined,
      // Each query selects other fields of the patient.
      typePolicies: { Query: { fields: { patient: { merge: true } } } },
    }),
    link: ApolloLink.from([
      TokenRefreshLink,
      errorLoggerLink,
      authLink,
      checkTokenLink,
      jsonTransport(settings.serviceLayerEndpoint),
    ]),
  });

/** The client of the service-layer endpoint: demographics and the sign-up. */
export default emptyAtAccountLeft(createB2CClient());
