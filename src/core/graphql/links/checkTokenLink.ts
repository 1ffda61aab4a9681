import { ApolloLink } from '@apollo/client';
import { throwError } from 'rxjs';

/** The service-layer endpoint accepts only the sign-up from a guest. */
export const checkTokenLink = new ApolloLink((operation, forward) =>
  operation.operationName === 'CreatePatient' || operation.getContext().headers?.authorization
    ? forward(operation)
    : throwError(() => new Error('Token is empty')),
);
