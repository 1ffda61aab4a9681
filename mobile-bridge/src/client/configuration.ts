import type { ApolloLink } from '@apollo/client';
import type { AppContextType, IAppContext } from '../contract';

export interface ClientConfiguration {
  baseURL: string;
  appKey: string;
  authToken: string;
  appContext: AppContextType;
  version?: string;
  customLink?: ApolloLink;
}

export const configurationOf = ({
  appContext,
  authObject,
  environmentVariables,
  version,
  customLink,
}: IAppContext): ClientConfiguration => ({
  baseURL: environmentVariables.BASE_URL,
  appKey: environmentVariables.APP_KEY,
  authToken: authObject.authToken,
  appContext,
  version,
  customLink,
});

/** The patient id in a token; an unreadable token is its own id. */
export const patientOf = (authToken: string): string => {
  try {
    const claims = authToken.split('.')[1].replaceAll('-', '+').replaceAll('_', '/');
    return JSON.parse(atob(claims)).sub || authToken;
  } catch {
    return authToken;
  }
};

/** Configurations with the same key share one client; '' gets none. */
export const clientKey = ({ baseURL, appKey, authToken, appContext }: ClientConfiguration) =>
  baseURL && appKey && appContext && authToken
    ? JSON.stringify([baseURL, appContext, patientOf(authToken)])
    : '';
