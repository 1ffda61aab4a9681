import { PERMISSION_DENIED } from '@wren/device';
import { useEffect, useEffectEvent } from 'react';
import { usePending } from '#/components/partial/usePending';
import type { PlaceDetails } from '#/core/places/mapService';
import { useGeolocation } from '#/core/places/useGeolocation';

interface Outcome {
  onFound: (place: PlaceDetails) => void;
  /** Gets the key of the text that says why. */
  onFailure: (reason: 'permissionError' | 'geolocationError') => void;
}

/** Finds the place where the device is, at a press on "Use current location". */
export const useCurrentPlace = ({ onFound, onFailure }: Outcome) => {
  const { error, geocodeState, handleGeoLocationRequest } = useGeolocation();
  const { isPending: isLocating, track } = usePending();

  const reportPlace = useEffectEvent(onFound);
  useEffect(() => {
    if (geocodeState) reportPlace(geocodeState);
  }, [geocodeState]);

  const reportFailure = useEffectEvent(onFailure);
  useEffect(() => {
    if (error) reportFailure(error.code === PERMISSION_DENIED ? 'permissionError' : 'geolocationError');
  }, [error]);

  return { isLocating, locate: () => track(handleGeoLocationRequest()) };
};
