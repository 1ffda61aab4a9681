import { ApolloLink } from '@apollo/client';
import { filter, Subject, startWith, switchMap, take, tap } from 'rxjs';

/** Set in a mutation's context: the queries whose responses it makes outdated. */
export interface Outdates {
  outdates?: string[];
}

/**
 * The service may have handled a query before a change, and respond to it after. That response would undo the
 * change on the screen, so such a query is sent again after the change.
 */
export const outdatedAnswersLink = () => {
  const changes = new Subject<string[]>();

  return new ApolloLink((operation, forward) => {
    const { outdates } = operation.getContext() as Outdates;
    if (outdates) {
      const announce = () => changes.next(outdates);
      // The service may have made the change even if its response is lost.
      return forward(operation).pipe(tap({ next: announce, error: announce }));
    }
    return changes.pipe(
      filter(names => names.includes(operation.operationName ?? '')),
      startWith(undefined),
      switchMap(() => forward(operation)),
      take(1),
    );
  });
};
