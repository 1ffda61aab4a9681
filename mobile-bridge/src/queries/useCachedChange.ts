import type { OperationVariables } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Apollo doesn't report a change to the cache, such as a message that was just sent, while it waits for the query's
 * response. Returns the changed data until the query reports some itself.
 */
export const useCachedChange = <Data, Variables extends OperationVariables>({
  client,
  observable,
  variables,
  data,
}: Pick<useQuery.Result<Data, Variables>, 'client' | 'observable' | 'variables' | 'data'>) => {
  const [change, setChange] = useState<{ data: Data; reported: unknown }>();

  const onChange = useEffectEvent((changed: Data) => {
    if (data) setChange(changed === data ? undefined : { data: changed, reported: data });
  });
  useEffect(
    () =>
      client.cache.watch<Data, Variables>({
        query: observable.query,
        variables,
        optimistic: true,
        callback: diff => diff.complete && onChange(diff.result as Data),
      }),
    [client, observable, variables],
  );
  return change && change.reported === data ? change.data : undefined;
};
