import { OrioleAppointments } from '@wren/mobile-bridge';
import { useLoadState } from '@wren/mobile-ui';
import { Divider, Flex } from '#/components/base';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import type { Facility } from '#/core/facilities/facility.host';
import { useSchedulingParams } from './useSchedulingParams';

/** The centre's open times, which the patient books without leaving the screen. */
export const EmbeddedScheduler = ({ facility }: { facility: Facility }) => {
  const result = usePatientDemographics();
  const demographics = result.data?.patient?.demographics;
  const { state, retry } = useLoadState(result, demographics);
  const bridgeParams = useSchedulingParams(facility, demographics);

  if (state !== 'failed' && !bridgeParams) return null;
  return (
    <>
      <Divider />
      {bridgeParams ? (
        <OrioleAppointments bridgeParams={bridgeParams} />
      ) : (
        <Flex flexDirection="row">
          <ErrorMessage onPress={retry} />
        </Flex>
      )}
      <Divider />
    </>
  );
};
