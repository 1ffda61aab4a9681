import type { ErrorLike, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { useOptionalAppActions } from '../contract';
import { handleError } from './handleError';

type Mutate<Data, Variables extends OperationVariables> = (
  options?: useMutation.MutationFunctionOptions<Data, Variables>,
) => Promise<{ data?: Data; error?: ErrorLike }>;

/**
 * A mutation whose promise never rejects, so check the `error` that it resolves with before reporting success.
 * A failure is reported to the host, then goes to `onError`, and is in the hook's result too.
 */
export const useGraphQLMutation = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useMutation.Options<Data, Variables> = {},
) => {
  const actions = useOptionalAppActions();
  // Apollo's types ask whether the variables are required, which a generic wrapper can't know.
  const [send, result] = useMutation<Data, Variables>(document, options as never);
  const latest = useRef({ actions, options });
  useLayoutEffect(() => {
    latest.current = { actions, options };
  });

  const mutate = useCallback<Mutate<Data, Variables>>(
    async callOptions => {
      const onError: typeof options.onError = (error, clientOptions) => {
        handleError(error, undefined, latest.current.actions);
        (callOptions?.onError ?? latest.current.options.onError)?.(error, clientOptions);
      };
      try {
        return await (send as Mutate<Data, Variables>)({ ...callOptions, onError } as typeof callOptions);
      } catch (error) {
        return { error: error as ErrorLike };
      }
    },
    [send],
  );

  return [mutate, result] as const;
};
