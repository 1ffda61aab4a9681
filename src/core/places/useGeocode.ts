import { fetchChecked, type PlaceDetails, requestUrl } from './mapService';
import { useMapService } from './useMapService';

type Coordinate = string | number;

/** An address string, or coordinates. */
export type Geocodable =
  | string
  | {
      latlng?: string;
      lat?: Coordinate;
      latitude?: Coordinate;
      lng?: Coordinate;
      longitude?: Coordinate;
    };

/** Latitude 0 or longitude 0 means that the position is unknown. */
const pointOf = ({ latlng, lat, latitude, lng, longitude }: Exclude<Geocodable, string>) => {
  const [north, east] = [lat || latitude, lng || longitude];
  return latlng ?? (north && east ? `${north}, ${east}` : undefined);
};

const geocodeUrl = (place: Geocodable) => {
  const parameters = typeof place === 'string' ? { address: place } : { latlng: pointOf(place) };
  return Object.values(parameters).some(Boolean) ? requestUrl('geocode', parameters) : '';
};

/** The best match for an address or a point; rejects when there is none. */
export const geocode = async (place: Geocodable) => {
  const url = geocodeUrl(place);
  if (!url) throw new Error('Nothing to geocode');
  return (await fetchChecked<{ results: PlaceDetails[] }>(url)).results[0];
};

const NO_PLACES: PlaceDetails[] = [];

/** Geocodes an address or coordinates; the best match comes first. */
export const useGeocode = (place: Geocodable) => {
  const { response, ...state } = useMapService<{ results: PlaceDetails[] }>(geocodeUrl(place));
  return { data: response?.results ?? NO_PLACES, ...state };
};
