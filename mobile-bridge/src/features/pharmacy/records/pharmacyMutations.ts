import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { useMutation } from '@apollo/client/react';
import { isAnswerLost } from '@wren/device';
import { sendOnce } from '@wren/mobile-ui';
import { markQueryAsExpired } from '../../../client';
import { useGraphQLMutation } from '../../../queries';
import type { PharmacyRecord } from './Pharmacy';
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

export const UNKNOWN_ERROR = 'An unknown error occurred.';

/** A search result and the pharmacy on file have no id in common. */
const findDefault = async (client: ApolloClient, { name, address, zip }: PharmacyRecord) => {
  const { data } = await client.query({ query: defaultPharmacyQuery, fetchPolicy: 'network-only' });
  const onFile = data?.patient?.defaultPharmacy;
  const isSame = onFile?.clinicalProviderName === name && onFile?.address === address && onFile?.zip === zip;
  if (!isSame) throw new Error('It isn’t on file, or is written in another way');
  return true;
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

  return (pharmacy: PharmacyRecord & { ncpdpId: string }) =>
    sendOnce(`preferred pharmacy ${pharmacy.ncpdpId}`, {
      send: async () => {
        const { data, error } = await mutate({ variables: { ncpdpId: pharmacy.ncpdpId } });
        if (error) throw error;
        if (!data?.preferredPharmacy?.setDefault?.success) throw new Error(UNKNOWN_ERROR);
        return true;
      },
      find: () => findDefault(client, pharmacy),
    });
};

export const useAddPreferredPharmacy = (options?: Options<typeof MUTATION_ADD_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_ADD_PREFERRED_PHARMACY, options);

export const useDeletePreferredPharmacy = (options?: Options<typeof MUTATION_DELETE_PREFERRED_PHARMACY>) =>
  useGraphQLMutation(MUTATION_DELETE_PREFERRED_PHARMACY, options);
