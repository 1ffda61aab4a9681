import { useSelector } from 'react-redux';
import type { ListedFacility } from '../../core/facilities/facilities.host';
import { getDistance } from '../../core/places/getDistance';
import { selectors } from '../../core/store/address';

/** Miles from the saved address; undefined unless both positions are known. */
export const useMilesAway = (coordinates: ListedFacility['coordinates']) => {
  const { lat, lng } = useSelector(selectors.addressLatLngSelector);
  return coordinates && lat && lng ? getDistance({ lat, lng }, coordinates) : undefined;
};
