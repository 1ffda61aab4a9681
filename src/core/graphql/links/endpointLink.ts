import { SetContextLink } from '@apollo/client/link/context';
import { settings } from '../../settings';

/** Names the usage session and the operation in the address, where the host's own records read them. */
export const endpointLink = new SetContextLink(({ session_id, provider }, { operationName = '' }) => {
  const query = new URLSearchParams({ session_id, clientName: 'kolo-mobile', operationName });
  if (operationName === 'createReservation') {
    query.append('providerId', provider.providerId);
    query.append('providerAthenaId', provider.providerAthenaId);
  }
  return { uri: `${settings.hostEndpoint}?${query}` };
});
