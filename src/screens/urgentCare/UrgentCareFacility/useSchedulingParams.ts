import { useNavigation } from '@react-navigation/native';
import { Features, type IAppContext } from '@wren/mobile-bridge';
import { useMemo } from 'react';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import type { Facility } from '#/core/facilities/facility.host';
import { jump } from '#/core/routing';
import { useReadyBridgeParams } from '#/hooks/bridge';
import { openDirections } from './openDirections';

/**
 * The bridge params for showing and booking the centre's slots; undefined for users who can't book in the
 * app.
 */
export const useSchedulingParams = (
  facility: Facility | null | undefined,
  isOffered: boolean,
): IAppContext | undefined => {
  const { goBack } = useNavigation();
  const { params } = useReadyBridgeParams(Features.OrioleAppointments);
  const demographics = usePatientDemographics({ skip: !isOffered }).data?.patient?.demographics;

  return useMemo(() => {
    if (!isOffered || !facility || !params || !demographics) return undefined;
    const { address1, address2, zipCode, state, city, ...patient } = demographics;
    const data = {
      location: facility,
      patient: {
        ...patient,
        address: { line1: address1, line2: address2, postalCode: zipCode, state, city },
      },
      auth: { accessToken: params.authObject.accessToken },
      onAppointmentBooked: () => jump('Dashboard', { refreshUpcomingAppointments: Date.now() }),
      onSchedulerClosed: goBack,
      onLocationDirections: () => openDirections(facility),
    };
    return { ...params, requestedFeature: { name: Features.OrioleAppointments, data } };
  }, [isOffered, facility, params, demographics, goBack]);
};
