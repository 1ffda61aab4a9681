import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import type {
  PrimaryCareProviderSearchQuery,
  PrimaryCareProviderSearchQueryVariables,
} from '#/core/graphql/host.generated';

export const primaryCareProviderSearchQuery: TypedDocumentNode<
  PrimaryCareProviderSearchQuery,
  PrimaryCareProviderSearchQueryVariables
> = gql`
  query PrimaryCareProviderSearch($providerNameSearchString: String!, $hasProviderNameSearchString: Boolean!) {
    providers(name: $providerNameSearchString) @include(if: $hasProviderNameSearchString) {
      id
      name {
        firstName
        lastName
      }
    }
  }
`;

export const usePrimaryCareProviderSearch = () => {
  const [searchValue, setSearchValue] = useState('');
  const hasText = searchValue !== '';
  const { data, loading, error } = useQuery(primaryCareProviderSearchQuery, {
    variables: { providerNameSearchString: searchValue, hasProviderNameSearchString: hasText },
    skip: !hasText,
  });

  return { searchValue, setSearchValue, providers: hasText ? data?.providers : undefined, loading, error };
};
