/*
 * Logs GraphQL and network errors to the console; returning nothing lets the error go on to the
 * caller.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';

export const errorLoggerLink = new ErrorLink(({ error }) => {
  const messages = CombinedGraphQLErrors.is(error) ? error.errors.map(({ message }) => message) : undefined;
  console.log('errorLink', messages);
  console.log(
    (messages?.map(message => `[GraphQL error]: ${message}`) ?? [`[Network error]: ${error}`]).join('\n\n'),
  );
});
