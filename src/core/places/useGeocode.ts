import { type PlaceDetails, questionOf } from './mapService';
import { useMapService } from './useMapService';

type Coordinate = string | number;

/** An address in words, or a point. */
export type Geocodable =
  | string
  | {
      latlng?: string;
      lat?: Coordinate;
      latitude?: Coordinate;
      lng?: Coordinate;
      longitude?: Coordinate;
    };

/** Latitude 0 or longitude 0 stands for a point that isn't known. */
const pointOf = ({ latlng, lat, latitude, lng, longitude }: Exclude<Geocodable, string>) => {
  const [north, east] = [lat || latitude, lng || longitude];
  return latlng ?? (north && east ? `${north}, ${east}` : undefined);
};

export const geocodeQuestion = (place: Geocodable) => {
  const parameters = typeof place === 'string' ? { address: place } : { latlng: pointOf(place) };
  return Object.values(parameters).some(Boolean) ? questionOf('geocode', parameters) : '';
};

const NO_PLACES: PlaceDetails[] = [];

/** The places that an address or a point may stand for, the likeliest first. */
export const useGeocode = (place: Geocodable) => {
  const { answer, ...state } = useMapService<{ results: PlaceDetails[] }>(geocodeQuestion(place));
  return { data: answer?.results ?? NO_PLACES, ...state };
};
