import { GraphQLError } from 'graphql';
import type { RequestContext } from './capability';

/** A GraphQL error in the service layer's format: the app reads `status_code` and `reason`. */
export const serviceLayerError = (status_code: number, reason: string) =>
  new GraphQLError(reason, { extensions: { status_code, reason } });

/** The host endpoint's error for a guest who requests patient data. */
export const signInFirst = () =>
  new GraphQLError('Authentication required.', { extensions: { code: 'AUTHENTICATION_ERROR' } });

/** The requesting patient; throws for a guest. */
export const signedIn = ({ patient }: RequestContext) => {
  if (!patient) throw signInFirst();
  return patient;
};

/** A refusal in the format of the host's mutations: inside a successful response. */
export const refused = (code: number, message: string) => ({ errors: [{ code, message }] });
