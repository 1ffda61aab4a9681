import { SetContextLink } from '@apollo/client/link/context';
import { settings } from '#/core/settings';

/** Adds the session id and the operation name to the URL, for the server's logs. */
export const endpointLink = new SetContextLink(({ session_id, provider }, { operationName = '' }) => {
  const query = new URLSearchParams({ session_id, clientName: 'kolo-mobile', operationName });
  if (operationName === 'createReservation') {
    query.append('providerId', provider.providerId);
    query.append('providerAthenaId', provider.providerAthenaId);
  }
  return { uri: `${settings.hostEndpoint}?${query}` };
});
