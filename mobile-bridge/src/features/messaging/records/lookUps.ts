import { useGraphQLQuery } from '../../../queries';
import type { SuggestedProvidersQuery } from '../../../queries/serviceLayer.generated';
import { billingWindow } from '../billingWindow';
import { billingAppointmentsQuery, suggestedProvidersQuery } from './lookUps.serviceLayer';

export type SuggestedProvider = NonNullable<
  NonNullable<SuggestedProvidersQuery['patient']>['suggestedProviders']
>[number];

export const useSuggestedProviders = () =>
  useGraphQLQuery(suggestedProvidersQuery, { notifyOnNetworkStatusChange: true });

export const useBillingAppointments = () =>
  useGraphQLQuery(billingAppointmentsQuery, {
    variables: billingWindow(),
    notifyOnNetworkStatusChange: true,
  });
