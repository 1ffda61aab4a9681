/*
 * Lets tests render components against canned GraphQL results instead of a server. The link logs
 * an operation's name in `asked`, then answers from `responses`, and the wrapper puts the client
 * and the app's real store around the children.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { of, throwError } from 'rxjs';
import { store } from './store';

/** Sets up the app's store and a mock host endpoint that responds by operation name. */
export const mockHostEndpoint = (responses: Record<string, Record<string, unknown> | Error>) => {
  const asked: string[] = [];
  const link = new ApolloLink(({ operationName = '' }) => {
    asked.push(operationName);
    const response = responses[operationName];
    // An `Error` entry fails the request; a name without an entry gets a result whose `data` is
    // undefined.
    return response instanceof Error ? throwError(() => response) : of({ data: response });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <Provider store={store}>{children}</Provider>
    </ApolloProvider>
  );
  return { asked, wrapper };
};
