import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { MockLink } from '@apollo/client/testing';
import { type ReactNode, useEffect, useState } from 'react';
import { cacheRules } from '../client/cacheRules';
import { medicationsQuery, preferredPharmacyQuery } from '../features/medications/medications.serviceLayer';
import {
  defaultPharmacyQuery,
  GET_PHARMACIES_LIST,
} from '../features/pharmacy/records/pharmacy.serviceLayer';
import {
  DEFAULT_USE_MEDICATIONS_ACTIVE_RESPONSE,
  DEFAULT_USE_MEDICATIONS_HISTORICAL_RESPONSE,
} from './medications';
import {
  DEFAULT_SEARCH_PHARMACY_RESPONSE,
  DEFAULT_USE_DEFAULT_PHARMACY_RESPONSE,
  DEFAULT_USE_PHARMACY_RESPONSE,
} from './pharmacies';

/** Long enough to see a screen's loading state. */
const DELAY = 2000;

/** To see an empty state, swap an entry's data for its `EMPTY_…` twin. */
const mockedResponses = [
  {
    request: { query: preferredPharmacyQuery },
    delay: DELAY,
    result: { data: DEFAULT_USE_PHARMACY_RESPONSE },
    maxUsageCount: 999,
  },
  {
    request: { query: medicationsQuery, variables: { medicationType: 'ACTIVE' } },
    delay: DELAY,
    result: { data: DEFAULT_USE_MEDICATIONS_ACTIVE_RESPONSE },
    maxUsageCount: 9999,
  },
  {
    request: { query: medicationsQuery, variables: { medicationType: 'HISTORICAL' } },
    delay: DELAY,
    result: { data: DEFAULT_USE_MEDICATIONS_HISTORICAL_RESPONSE },
    maxUsageCount: 9999,
  },
  {
    request: { query: defaultPharmacyQuery },
    delay: DELAY,
    result: { data: DEFAULT_USE_DEFAULT_PHARMACY_RESPONSE },
    maxUsageCount: 999,
  },
  {
    request: { query: GET_PHARMACIES_LIST, variables: () => true },
    delay: DELAY,
    result: { data: DEFAULT_SEARCH_PHARMACY_RESPONSE },
    maxUsageCount: 9999,
  },
];

/** Serves canned responses instead of the service layer; any other operation fails. */
export const MockApolloProvider = ({ children }: { children: ReactNode }) => {
  // Without the type policies, each query would overwrite the patient fields that the others cached.
  const [client] = useState(
    () => new ApolloClient({ cache: new InMemoryCache(cacheRules), link: new MockLink(mockedResponses) }),
  );
  useEffect(() => () => client.stop(), [client]);
  return <ApolloProvider client={client}>{children}</ApolloProvider>;
};
