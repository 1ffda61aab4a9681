import type { ApolloCache, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient, type useMutation } from '@apollo/client/react';
import { isAnswerLost } from '@wren/device';
import { markQueryAsExpired } from '../../../client';
import { useGraphQLMutation } from '../../../queries';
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

export const useSetDefaultPharmacy = (options?: Options<typeof MUTATION_SET_DEFAULT_PHARMACY>) => {
  const client = useApolloClient();
  return useGraphQLMutation(MUTATION_SET_DEFAULT_PHARMACY, {
    refetchQueries: [defaultPharmacyQuery],
    // Otherwise the old pharmacy would reappear if the refetch fails, or if no open screen shows it.
    update: (cache, { data }) => {
      if (data?.preferredPharmacy?.setDefault?.success) forgetDefaultPharmacy(cache);
    },
    // The pharmacy may have changed all the same.
    onError: error => {
      if (isAnswerLost(error)) forgetDefaultPharmacy(client.cache);
    },
    ...options,
  });
};

export const useAddPreferredPharmacy = (options?: Options<typeof MUTATION_ADD_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_ADD_PREFERRED_PHARMACY, options);

export const useDeletePreferredPharmacy = (options?: Options<typeof MUTATION_DELETE_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_DELETE_PREFERRED_PHARMACY, options);
