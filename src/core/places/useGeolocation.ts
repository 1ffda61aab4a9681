/*
 * Reads the device's position, looks up its address and keeps the result, the error and the
 * permission as hook state. A request goes through the permission prompt first, while
 * getGeoLocation reads directly. Saving to the store is a separate step that the caller triggers
 * once a place has been found.
 */
import { PERMISSION_DENIED, POSITION_UNAVAILABLE, type PositionError, position } from '@wren/device';
import { useCallback, useEffect, useRef, useState } from 'react';
import { actions } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { extractAddress } from './extractAddress';
import type { PlaceDetails } from './mapService';
import { geocode } from './useGeocode';

const POSITION_TIME = 30_000;

/**
 * Any geocoding failure becomes a PositionError, so callers handle one error shape whether the
 * position or its address was missing.
 */
const findPlace = async ({ latitude, longitude }: { latitude: number; longitude: number }) => {
  try {
    return await geocode({ latlng: `${latitude}, ${longitude}` });
  } catch {
    throw { code: POSITION_UNAVAILABLE, message: 'The position has no address.' } satisfies PositionError;
  }
};

/** The device's position and its address. `isImmediate` gets it on mount, without requesting permission. */
export const useGeolocation = (isImmediate = false) => {
  const dispatch = useThunkDispatch();
  const [error, setError] = useState<PositionError>();
  const [geocodeState, setGeocodeState] = useState<PlaceDetails>();
  const [hasLocationPermission, setHasLocationPermission] = useState(false);
  // Identity of the latest reading. When two overlap, the earlier one no longer matches and its
  // place or error is dropped, even if it finishes last.
  const lastRead = useRef<object>(null);

  const getGeoLocation = useCallback(async () => {
    const read = {};
    lastRead.current = read;
    // Callers store the place as the patient's address: it must never be the one of an earlier position.
    setGeocodeState(undefined);
    setError(undefined);
    try {
      const coordinates = await position.current({ timeout: POSITION_TIME });
      // A position that was read proves the permission, even when its address can't be found
      // afterwards.
      setHasLocationPermission(true);
      const place = await findPlace(coordinates);
      if (lastRead.current === read) setGeocodeState(place);
    } catch (failure) {
      if (lastRead.current === read) setError(failure as PositionError);
    }
  }, []);

  const handleGeoLocationRequest = useCallback(async () => {
    if (await position.requestPermission()) await getGeoLocation();
    else setError({ code: PERMISSION_DENIED, message: 'The position may not be read.' });
  }, [getGeoLocation]);

  useEffect(() => {
    if (isImmediate) void getGeoLocation();
  }, [isImmediate, getGeoLocation]);

  const updateAddressToCurrentLocation = () => {
    // Without a place, as during a reading or after a failed one, the saved address stays as it
    // is.
    if (!geocodeState) return;
    dispatch(actions.setAddress(extractAddress(geocodeState.address_components, geocodeState.geometry)));
  };

  return {
    error,
    geocodeState,
    hasLocationPermission,
    handleGeoLocationRequest,
    getGeoLocation,
    updateAddressToCurrentLocation,
  };
};
