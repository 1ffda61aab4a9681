import { settings } from '../settings';

export interface PlaceSuggestion {
  place_id: string;
  description: string;
}

interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

export interface PlaceDetails {
  place_id: string;
  formatted_address: string;
  address_components: AddressComponent[];
  geometry: { location: { lat: number; lng: number } };
}

interface Session {
  /** Joins the look-ups of one typed address, up to the choice. */
  sessiontoken: string;
  language: string;
}

const ask = async (path: string, parameters: Record<string, string>) => {
  const query = new URLSearchParams({ key: settings.maps.key, ...parameters });
  const answer = await fetch(`${settings.maps.address}/maps/api/place/${path}/json?${query}`);
  const body = await answer.json();
  if (body.status !== 'OK' && body.status !== 'ZERO_RESULTS') throw new Error(`Map service: ${body.status}`);
  return body;
};

/** Places in the United States whose address begins like the text. */
export const suggestPlaces = async (input: string, session: Session): Promise<PlaceSuggestion[]> => {
  const { predictions } = await ask('autocomplete', { input, components: 'country:us', ...session });
  return predictions;
};

export const findPlace = async (placeId: string, session: Session): Promise<PlaceDetails> => {
  const fields = 'address_component,formatted_address,geometry,place_id';
  const { result } = await ask('details', { fields, place_id: placeId, ...session });
  return result;
};
