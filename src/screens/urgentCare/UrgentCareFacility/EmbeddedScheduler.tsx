import { OrioleAppointments } from '@wren/mobile-bridge';
import { useLoadState } from '@wren/mobile-ui';
import { useWindowDimensions, View } from 'react-native';
import { Divider } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { usePatientDemographics } from '#/core/account/demographics.serviceLayer';
import type { Facility } from '#/core/facilities/facility.host';
import { useSchedulingParams } from './useSchedulingParams';

/**
 * As high as nine times, which would otherwise push the opening hours away when they arrive. They stand three in a row,
 * or two on the narrowest phones.
 */
const heightOfTimes = (screenWidth: number) => (screenWidth < 345 ? 392 : 280);

/** The centre's open times, which the patient books without leaving the screen. */
export const EmbeddedScheduler = ({ facility }: { facility: Facility }) => {
  const result = usePatientDemographics();
  const demographics = result.data?.patient?.demographics;
  const { state, retry } = useLoadState(result, demographics);
  const bridgeParams = useSchedulingParams(facility, demographics);
  const { width } = useWindowDimensions();

  const content = () => {
    if (bridgeParams)
      return <OrioleAppointments bridgeParams={bridgeParams} placeholder={<ScreenSpinner />} />;
    if (state === 'failed') return <ErrorMessage onPress={retry} />;
    return state === 'loading' && <ScreenSpinner />;
  };

  if (state === 'empty') return null;
  return (
    <>
      <Divider />
      <View style={{ minHeight: heightOfTimes(width) }}>{content()}</View>
      <Divider />
    </>
  );
};
