import { GraphQLError } from 'graphql';
import type { Asked } from './capability';

/** A GraphQL error as the service layer writes it: the app reads `status_code` and `reason`. */
export const serviceLayerError = (status_code: number, reason: string) =>
  new GraphQLError(reason, { extensions: { status_code, reason } });

/** What a guest hears who asks the host endpoint for a patient's own data. */
export const signInFirst = () =>
  new GraphQLError('Authentication required.', { extensions: { code: 'AUTHENTICATION_ERROR' } });

/** The patient who asks; a guest is refused. */
export const signedIn = ({ patient }: Asked) => {
  if (!patient) throw signInFirst();
  return patient;
};

/** A refusal as the host's mutations write it: inside an ordinary answer. */
export const refused = (code: number, message: string) => ({ errors: [{ code, message }] });
