import { useState } from 'react';
import { useGraphQLQuery } from '../../../queries';
import type { SuggestedProvidersQuery } from '../../../queries/serviceLayer.generated';
import { billingWindow } from '../billingWindow';
import { billingAppointmentsQuery, suggestedProvidersQuery } from './lookUps.serviceLayer';

export type SuggestedProvider = NonNullable<
  NonNullable<SuggestedProvidersQuery['patient']>['suggestedProviders']
>[number];

export const useSuggestedProviders = () =>
  useGraphQLQuery(suggestedProvidersQuery, { notifyOnNetworkStatusChange: true });

export const useBillingAppointments = () => {
  // Past midnight, a new window would be a new query, whose failure would take the visits off the screen.
  const [variables] = useState(billingWindow);
  return useGraphQLQuery(billingAppointmentsQuery, { variables, notifyOnNetworkStatusChange: true });
};
