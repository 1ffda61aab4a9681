import type { TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import type { GetLettersQueryVariables } from './serviceLayer.generated';
import { useGraphQLQuery } from './useGraphQLQuery';

interface LetterList {
  totalCount: number | null;
}

/**
 * Queries letters. The service sends the oldest first, so if there are more than `limit`, which would leave out the
 * newest, it is asked again for all. If that fails, the first ones stay.
 */
export const useLetterLists = <Data>(
  document: TypedDocumentNode<Data, GetLettersQueryVariables>,
  { limit, offset }: { limit: number; offset: number },
  listsOf: (data: Data) => (LetterList | null | undefined)[],
) => {
  const [wanted, setWanted] = useState(limit);
  const variables = { limit: wanted, offset };
  const result = useGraphQLQuery(document, { variables, notifyOnNetworkStatusChange: true });
  const { data, previousData, error } = result;
  const lists = data ? listsOf(data as Data) : [];
  const longest = Math.max(...lists.map(list => list?.totalCount ?? 0));
  if (longest > wanted) setWanted(longest);
  return { ...result, data: error && !lists.some(Boolean) ? (previousData ?? data) : data };
};
