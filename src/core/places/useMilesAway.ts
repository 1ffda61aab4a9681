import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/address';
import { getDistance } from './getDistance';

/** Miles from the saved address; undefined unless both positions are known. An unknown one can be 0 and 0. */
export const useMilesAway = (place?: { lat?: number | null; lng?: number | null } | null) => {
  const { lat, lng } = useSelector(selectors.addressLatLngSelector);
  if (!lat || !lng || !place?.lat || !place.lng) return undefined;
  return getDistance({ lat, lng }, { lat: place.lat, lng: place.lng });
};
