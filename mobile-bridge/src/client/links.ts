import { ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { ErrorLink } from '@apollo/client/link/error';
import { HttpLink } from '@apollo/client/link/http';
import { request } from '@wren/device';
import { map, tap, throwError } from 'rxjs';
import type { ClientConfiguration } from './configuration';
import { markAsFresh } from './expiryMarks';
import { outdatedAnswersLink } from './outdatedAnswers';
import { errorsToCacheLink } from './PatientCache';

/** Set in a query's context to have its response marked as fresh. */
export interface FreshnessMark {
  key: string;
  duration: number;
}

const freshnessLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ errors }) => {
      const mark: FreshnessMark | undefined = operation.getContext().freshnessMark;
      if (mark && !errors?.length) markAsFresh(mark.key, mark.duration);
    }),
  ),
);

const tokenGuard = new ApolloLink((operation, forward) =>
  operation.getContext().headers?.authorization
    ? forward(operation)
    : throwError(() => new Error('Token is empty')),
);

/** The service states the reason when a patient has no record. A response without either isn't an empty record. */
const missingDataLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map(response => {
      const { data, errors } = response;
      const hasData = data && Object.keys(data).length > 0 && data.patient !== null;
      return hasData || errors?.length
        ? response
        : { ...response, data: null, errors: [{ message: 'The response has no data' }] };
    }),
  ),
);

const errorLogger = new ErrorLink(({ error }) => {
  const graphQLErrors = CombinedGraphQLErrors.is(error) ? error.errors : undefined;
  const lines = graphQLErrors
    ? graphQLErrors.map(({ message }) => `[GraphQL error]: ${message}`)
    : [`[Network error]: ${error}`];
  console.log(
    'errorLink',
    graphQLErrors?.map(({ message, path }) => ({ message, path })),
  );
  console.log(lines.join('\n\n'));
});

/** The configuration is read for each request, since the token is renewed meanwhile. */
export const linksOf = (getConfiguration: () => ClientConfiguration) =>
  ApolloLink.from([
    errorsToCacheLink,
    freshnessLink,
    outdatedAnswersLink(),
    new SetContextLink(({ headers }) => {
      const { authToken, appKey } = getConfiguration();
      return {
        headers: {
          ...headers,
          ...(authToken && { authorization: `Bearer ${authToken}` }),
          'x-app-key': appKey,
        },
      };
    }),
    tokenGuard,
    new ApolloLink(
      (operation, forward) =>
        getConfiguration().customLink?.request(operation, forward) ?? forward(operation),
    ),
    errorLogger,
    missingDataLink,
    // A strict gateway refuses the media type that Apollo prefers, and its `extensions` in the body.
    new HttpLink({
      uri: () => getConfiguration().baseURL,
      fetch: request,
      headers: { accept: 'application/json' },
      includeExtensions: false,
    }),
  ]);
