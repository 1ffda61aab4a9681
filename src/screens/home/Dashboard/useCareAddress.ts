import { useSelector } from 'react-redux';
import { selectors } from '#/core/store/address';

/** The care-search address. Without a position it is only a label. */
export const useCareAddress = () => {
  const street = useSelector(selectors.addressFirstLineSelector);
  const city = useSelector(selectors.addressCitySelector);
  const { lat, lng } = useSelector(selectors.addressLatLngSelector);
  const name = street || city;
  return { name, lat, lng, isKnown: Boolean(name && (lat || lng)) };
};
