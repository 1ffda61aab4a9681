import { useEffect, useEffectEvent } from 'react';
import { configurationOf, useApolloClient } from '../client';
import type { IAppContext } from '../contract';
import { useGraphQLMutation, usePatientAttributionData } from '../queries';
import { sendPortalInviteMutation } from './portalInvite.serviceLayer';

/** Invites a patient who can't enter the practice's portal yet, each time the practice says so. */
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
