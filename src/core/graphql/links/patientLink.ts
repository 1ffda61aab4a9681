import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { Observable } from 'rxjs';
import { onAccountLeaving, onAccountLeft } from '#/core/accountCleanup';

const isMutation = ({ operationType }: ApolloLink.Operation) => operationType === OperationTypeNode.MUTATION;

/**
 * Cancels operations whose patient signs out, so that no response reaches the next one. A mutation stays unanswered:
 * its screen would report a failure to the next patient. Operations with a `sender` in their context go on.
 */
export const patientLink = new ApolloLink((operation, forward) => {
  if (operation.getContext().sender) return forward(operation);
  return new Observable<ApolloLink.Result>(observer => {
    const request = forward(operation).subscribe(observer);
    const cancel = () => {
      request.unsubscribe();
      for (const stop of stops) stop();
    };
    const fail = () => observer.error(new Error('The patient has signed out'));
    const stops = isMutation(operation)
      ? [onAccountLeaving(cancel), onAccountLeft(cancel)]
      : [onAccountLeft(fail)];
    return cancel;
  });
});
