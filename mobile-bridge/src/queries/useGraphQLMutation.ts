import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import { useOptionalAppActions } from '../contract';
import { handleError } from './handleError';

/** A mutation whose failure is reported, then told to the caller: in `onError` and in the result, never thrown. */
export const useGraphQLMutation = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useMutation.Options<Data, Variables> = {},
) => {
  const actions = useOptionalAppActions();
  const reporting: useMutation.Options<Data, Variables> = {
    ...options,
    onError: (error, clientOptions) => {
      handleError(error, undefined, actions);
      options.onError?.(error, clientOptions);
    },
  };
  // The library's types ask whether these variables are required, which nothing here can know.
  return useMutation<Data, Variables>(document, reporting as never);
};
