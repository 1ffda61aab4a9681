import { useEffect, useEffectEvent } from 'react';
import { configurationOf, useApolloClient } from '../client';
import type { IAppContext } from '../contract';
import { useGraphQLMutation, usePatientAttributionData } from '../queries';
import { sendPortalInviteMutation } from './portalInvite.serviceLayer';

/** Sends a portal invitation whenever the practice reports that the patient has no portal access yet. */
export const useHandlePortalInvite = (bridgeParams?: IAppContext) => {
  const { client } = useApolloClient(bridgeParams && configurationOf(bridgeParams));
  const { data } = usePatientAttributionData({ options: { client, skip: !client } });
  const [sendInvite] = useGraphQLMutation(sendPortalInviteMutation, { client });
  const invite = useEffectEvent(() => sendInvite());

  const attribution = data?.patient?.attributionData;
  useEffect(() => {
    if (attribution && !attribution.isPortalAccessGiven) invite();
  }, [attribution]);
};
