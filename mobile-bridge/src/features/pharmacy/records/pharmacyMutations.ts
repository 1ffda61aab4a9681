import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { useMutation } from '@apollo/client/react';
import { isAnswerLost, withinTime } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import { markQueryAsExpired } from '../../../client';
import { useGraphQLMutation } from '../../../queries';
import { failureOf } from '../../../queries/errorCode';
import {
  defaultPharmacyQuery,
  MUTATION_ADD_PREFERRED_PHARMACY,
  MUTATION_DELETE_PREFERRED_PHARMACY,
  MUTATION_SET_DEFAULT_PHARMACY,
} from './pharmacy.serviceLayer';

type Options<Document> =
  Document extends TypedDocumentNode<infer Data, infer Variables extends OperationVariables>
    ? useMutation.Options<Data, Variables>
    : never;

const forgetDefaultPharmacy = (cache: ApolloCache) => {
  cache.evict({ id: cache.identify({ __typename: 'Patient' }), fieldName: 'defaultPharmacy' });
  // The cache is persisted with a delay, and the app may be closed before that.
  markQueryAsExpired('GET_PHARMACY_DEFAULT').catch(() => undefined);
};

const LONGEST_READ = 2000;

export const UNKNOWN_ERROR = 'An unknown error occurred.';

/** Resolves with null for a patient who hasn't chosen a pharmacy. */
const fetchDefaultId = async (client: ApolloClient) => {
  const { data, error } = await client.query({ query: defaultPharmacyQuery, fetchPolicy: 'network-only' });
  const failure = failureOf(error, 'defaultPharmacy');
  if (failure) throw failure;
  return data?.patient?.defaultPharmacy?.clinicalProviderId ?? null;
};

/** Rejects if the pharmacy isn't changed, or if that isn't known. */
export const useSetDefaultPharmacy = () => {
  const [mutate, { client }] = useGraphQLMutation(MUTATION_SET_DEFAULT_PHARMACY, {
    refetchQueries: [defaultPharmacyQuery],
    // Otherwise the old pharmacy would reappear if the refetch fails, or if no open screen shows it.
    update: (cache, { data }) => {
      if (data?.preferredPharmacy?.setDefault?.success) forgetDefaultPharmacy(cache);
    },
    // The pharmacy may have changed all the same.
    onError: error => {
      if (isAnswerLost(error)) forgetDefaultPharmacy(client.cache);
    },
  });

  return (ncpdpId: string) =>
    // Each press is a change of its own: setting a pharmacy twice does no harm, and there may have been another since.
    sendOnce(Symbol(ncpdpId), {
      readBefore: () => withinTime(LONGEST_READ, fetchDefaultId(client)).catch(() => undefined),
      send: async () => {
        const { data, error } = await mutate({ variables: { ncpdpId } });
        if (error) throw error;
        if (!data?.preferredPharmacy?.setDefault?.success) throw new Error(UNKNOWN_ERROR);
        return true;
      },
      // A search result and the pharmacy on file have no id in common, so it is compared with the one before.
      find: async before => {
        const id = await fetchDefaultId(client);
        if (before === undefined) throw new Error('It may be the one before');
        return id !== before || undefined;
      },
    });
};

export const useAddPreferredPharmacy = (options?: Options<typeof MUTATION_ADD_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_ADD_PREFERRED_PHARMACY, options);

export const useDeletePreferredPharmacy = (options?: Options<typeof MUTATION_DELETE_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_DELETE_PREFERRED_PHARMACY, options);
