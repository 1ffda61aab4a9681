/*
 * Runs the app version query with Apollo's default options.
 */
import { useQuery } from '@apollo/client/react';
import { GET_APP_VERSION } from './appVersion.host';

export const useQueryAppVersion = () => useQuery(GET_APP_VERSION);
