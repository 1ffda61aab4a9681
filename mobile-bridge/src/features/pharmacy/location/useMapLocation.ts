import type { MapCoordinate, MapRegion } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useCallback } from 'react';
import { useApp } from '../../../contract';
import { formatPhoneNumberE164 } from '../../../formats';
import { type AddressParts, formatAddress } from '../records/pharmacyTexts';
import { getBestPlace } from './getBestPlace';
import { getGooglePlaces } from './getGooglePlaces';

export interface PharmacyLocation {
  mapProvider: 'google';
  coordinate: MapCoordinate;
  region: MapRegion;
  placeId: string;
}

interface Place extends AddressParts {
  phoneNumber?: string | null;
  placeName?: string | null;
}

const findCandidates = async (key: string, place: Place) => {
  const address = formatAddress(place);
  const phone = formatPhoneNumberE164(place.phoneNumber ?? '');
  const searches = [
    [place.placeName && address && `${place.placeName} ${address}`, 'textquery'],
    [phone, 'phonenumber'],
    [address, 'textquery'],
  ] as const;
  for (const [input, inputType] of searches) {
    const candidates = input ? await getGooglePlaces(key, input, inputType) : [];
    if (candidates.length > 0) return candidates;
  }
  return [];
};

const findLocation = async (key: string, place: Place): Promise<PharmacyLocation | undefined> => {
  const best = getBestPlace(await findCandidates(key, place), place, place.placeName);
  if (!best) return undefined;
  const { location, viewport } = best.geometry;
  const coordinate = { latitude: location.lat, longitude: location.lng };
  const region = {
    ...coordinate,
    latitudeDelta: viewport.northeast.lat - viewport.southwest.lat,
    longitudeDelta: viewport.northeast.lng - viewport.southwest.lng,
  };
  return { mapProvider: 'google', coordinate, region, placeId: best.placeId };
};

/** Looks a pharmacy up at the map service, since its record has no coordinates. */
export const useMapLocation = ({ address, city, state, zip, phoneNumber, placeName }: Place) => {
  const key = useApp().environmentVariables.GOOGLE_API_KEY;
  const load = useCallback(
    () => findLocation(key, { address, city, state, zip, phoneNumber, placeName }),
    [key, address, city, state, zip, phoneNumber, placeName],
  );
  // An earlier pharmacy's location would send the patient to the wrong place.
  const { data, loading } = useRequest(load, { keepsLast: false });
  return { isLoading: loading, location: data };
};
