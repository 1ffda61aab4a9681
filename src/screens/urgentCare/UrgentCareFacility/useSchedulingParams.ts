/*
 * Combines the bridge's own params, the centre and the patient's demographics into the context for
 * the appointments feature. The callbacks in it lead back into the app: to the dashboard after a
 * booking, to the previous screen on closing, or to a map app.
 */
import { useNavigation } from '@react-navigation/native';
import { Features, type IAppContext } from '@wren/mobile-bridge';
import { useMemo } from 'react';
import type { Facility } from '#/core/facilities/facility.host';
import type { GetPatientDemographicsQuery } from '#/core/graphql/serviceLayer.generated';
import { jump } from '#/core/routing';
import { useReadyBridgeParams } from '#/hooks/bridge';
import { openDirections } from './openDirections';

type Demographics = NonNullable<GetPatientDemographicsQuery['patient']>['demographics'];

/** The bridge params for showing and booking the centre's slots; undefined until they are complete. */
export const useSchedulingParams = (
  facility: Facility,
  demographics: Demographics | undefined,
): IAppContext | undefined => {
  const { goBack } = useNavigation();
  const { params } = useReadyBridgeParams(Features.OrioleAppointments);

  // Memoised so that the context and its callbacks keep their identity until an input changes.
  return useMemo(() => {
    if (!params || !demographics) return undefined;
    // The flat address fields are taken out and nested under `address` with new names, such as
    // `zipCode` as `postalCode`; the other fields pass through unchanged.
    const { address1, address2, zipCode, state, city, ...patient } = demographics;
    const data = {
      location: facility,
      patient: {
        ...patient,
        address: { line1: address1, line2: address2, postalCode: zipCode, state, city },
      },
      auth: { accessToken: params.authObject.accessToken },
      // The current time makes the parameter differ from one booking to the next, where a plain
      // `true` would look unchanged the second time.
      onAppointmentBooked: () => jump('Dashboard', { refreshUpcomingAppointments: Date.now() }),
      onSchedulerClosed: goBack,
      onLocationDirections: () => openDirections(facility),
    };
    // `requestedFeature` comes after the spread, so it replaces one that `params` may hold.
    return { ...params, requestedFeature: { name: Features.OrioleAppointments, data } };
  }, [facility, params, demographics, goBack]);
};
