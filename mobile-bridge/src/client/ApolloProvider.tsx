import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ClientConfiguration } from './configuration';
import { useApolloClient } from './useApolloClient';

/** Declared in this file so that the bundler can fold it, and drop the mocks from production builds. */
const useMocks = process.env.EXPO_PUBLIC_USE_MOCKS === 'true';
const MockApolloProvider = useMocks && require('../mocks/MockApolloProvider').MockApolloProvider;

/** Renders its children once the package's client is ready. */
export const ApolloProvider = ({
  children,
  ...configuration
}: ClientConfiguration & { children: ReactNode }) => {
  const { client } = useApolloClient(configuration);
  if (!client) return <View testID="apollo-client-loading" />;
  if (MockApolloProvider) return <MockApolloProvider>{children}</MockApolloProvider>;
  return <ClientProvider client={client}>{children}</ClientProvider>;
};
