import { useSelector } from 'react-redux';
import { selectors } from '../../../core/store/address';

/** The place around which care is searched. Without a position it serves as a label only. */
export const useCareAddress = () => {
  const street = useSelector(selectors.addressFirstLineSelector);
  const city = useSelector(selectors.addressCitySelector);
  const { lat, lng } = useSelector(selectors.addressLatLngSelector);
  const name = street || city;
  return { name, lat, lng, isKnown: Boolean(name && (lat || lng)) };
};
