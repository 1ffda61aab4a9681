import { ApolloProvider as ClientProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ClientConfiguration } from './configuration';
import { useApolloClient } from './useApolloClient';

/** Declared in this file so that the bundler can fold it, and drop the mocks from production builds. */
const useMocks = process.env.EXPO_PUBLIC_USE_MOCKS === 'true';
const MockedAnswers = useMocks && require('../mocks/MockedAnswers').MockedAnswers;

/** Renders its children once the package's client is ready. */
export const ApolloProvider = ({
  children,
  ...configuration
}: ClientConfiguration & { children: ReactNode }) => {
  const { client } = useApolloClient(configuration);
  if (!client) return <View testID="apollo-client-loading" />;
  if (MockedAnswers) return <MockedAnswers>{children}</MockedAnswers>;
  return <ClientProvider client={client}>{children}</ClientProvider>;
};
