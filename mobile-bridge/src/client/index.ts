export { ApolloProvider } from './ApolloProvider';
export { configurationOf } from './configuration';
export { markOperationAsExpired, markQueryAsExpired } from './expiryMarks';
export { useApolloClient } from './useApolloClient';
