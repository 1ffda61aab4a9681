import { settings } from '../settings';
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
export const questionOf = (
  service: 'geocode' | 'place/autocomplete' | 'place/details',
  parameters: Record<string, string | undefined>,
) => {
  const query = Object.entries({ key: settings.maps.key, ...parameters })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`);
  return `${settings.maps.address}/maps/api/${service}/json?${query.join('&')}`;
};

type Answer<Content> = Content & { status: string };

/** Throws unless the response's status is "OK"; "nothing found" throws too. */
const checked = <Content>(answer: Answer<Content>) => {
  if (answer.status !== 'OK') throw answer;
  return answer;
};

export const ask = async <Content>(question: string, signal?: AbortSignal) =>
  checked(await getJson<Answer<Content>>(question, signal));

interface Session {
  /** Groups the requests of one autocomplete session. */
  sessiontoken: string;
  language: string;
}

const PLACE_FIELDS = 'address_component,formatted_address,geometry,place_id';

export const suggestionsQuestion = (input: string, session: Partial<Session>) =>
  questionOf('place/autocomplete', { input, components: 'country:us', ...session });

export const detailsQuestion = (placeId: string, session: Partial<Session>) =>
  questionOf('place/details', { fields: PLACE_FIELDS, place_id: placeId, ...session });

/** US address suggestions for the text; may be empty. */
export const suggestPlaces = async (input: string, session: Session) => {
  const answer = await getJson<Answer<{ predictions: PlaceSuggestion[] }>>(
    suggestionsQuestion(input, session),
  );
  return answer.status === 'ZERO_RESULTS' ? [] : checked(answer).predictions;
};

export const findPlace = async (placeId: string, session: Partial<Session>) =>
  (await ask<{ result: PlaceDetails }>(detailsQuestion(placeId, session))).result;
