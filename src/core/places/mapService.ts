import { settings } from '#/core/settings';
import { getJson } from './getJson';

export interface AddressComponent {
  long_name: string;
  short_name: string;
  types: string[];
}

export interface Geometry {
  location: { lat: number; lng: number };
}

/** The fields of the map service's place that the app uses. */
export interface PlaceDetails {
  address_components: AddressComponent[];
  formatted_address: string;
  geometry: Geometry;
  place_id: string;
}

export interface PlaceSuggestion {
  description: string;
  place_id: string;
  structured_formatting?: { main_text: string; secondary_text?: string };
}

/** Builds a request URL. Parameters without a value are left out. */
export const requestUrl = (
  service: 'geocode' | 'place/autocomplete' | 'place/details',
  parameters: Record<string, string | undefined>,
) => {
  const query = Object.entries({ key: settings.maps.key, ...parameters })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`);
  return `${settings.maps.address}/maps/api/${service}/json?${query.join('&')}`;
};

type MapResponse<Content> = Content & { status: string };

/** Throws unless the response's status is "OK"; "nothing found" throws too. */
const checked = <Content>(response: MapResponse<Content>) => {
  if (response.status !== 'OK') throw response;
  return response;
};

export const fetchChecked = async <Content>(url: string, signal?: AbortSignal) =>
  checked(await getJson<MapResponse<Content>>(url, signal));

interface Session {
  /** Groups the requests of one autocomplete session. */
  sessiontoken: string;
  language: string;
}

const PLACE_FIELDS = 'address_component,formatted_address,geometry,place_id';

export const suggestionsUrl = (input: string, session: Partial<Session>) =>
  requestUrl('place/autocomplete', { input, components: 'country:us', ...session });

export const detailsUrl = (placeId: string, session: Partial<Session>) =>
  requestUrl('place/details', { fields: PLACE_FIELDS, place_id: placeId, ...session });

/** US address suggestions for the text; may be empty. */
export const suggestPlaces = async (input: string, session: Session) => {
  const response = await getJson<MapResponse<{ predictions: PlaceSuggestion[] }>>(
    suggestionsUrl(input, session),
  );
  return response.status === 'ZERO_RESULTS' ? [] : checked(response).predictions;
};

export const findPlace = async (placeId: string, session: Partial<Session>) =>
  (await fetchChecked<{ result: PlaceDetails }>(detailsUrl(placeId, session))).result;
