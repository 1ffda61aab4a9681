/*
 * Tests the place hooks against a mocked fetch, and the address and distance functions directly.
 * Each mocked request is recorded in questions and stays pending until the test answers it, so a
 * test decides in which order the responses arrive. An index in questions is the order of sending,
 * and the length shows whether a hook has sent a request at all.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { extractAddress } from './extractAddress';
import { getDistance } from './getDistance';
import { useFetch } from './useFetch';
import { type Geocodable, useGeocode } from './useGeocode';
import { usePlaceAutocomplete } from './usePlaceAutocomplete';
import { usePlaceDetails } from './usePlaceDetails';

/** The requests to the mocked map service, each with a way to respond. */
let questions: { query: URLSearchParams; answer: (body: unknown) => Promise<void> }[] = [];
const fetched = jest.spyOn(global, 'fetch');

beforeEach(() => {
  questions = [];
  fetched.mockImplementation(
    address =>
      new Promise(resolve =>
        questions.push({
          query: new URL(String(address)).searchParams,
          // Resolving inside act lets React apply the resulting state before the next expectation.
          answer: async body => act(async () => resolve(Response.json(body))),
        }),
      ),
  );
});

const suggestions = (...texts: string[]) => ({
  status: 'OK',
  predictions: texts.map(description => ({ description, place_id: description })),
});

it('drops a stale response, and keeps the last result until the current one arrives', async () => {
  const { result, rerender } = renderHook(usePlaceAutocomplete, { initialProps: { input: 'pho' } });
  await questions[0].answer(suggestions('Phoenix'));
  expect(result.current).toMatchObject({ data: [{ description: 'Phoenix' }], loading: false });

  rerender({ input: 'tem' });
  expect(result.current).toMatchObject({ data: [{ description: 'Phoenix' }], loading: true });
  // The input changes again while 'tem' is pending, so the answer to question 1 is stale when it
  // arrives and must not replace Phoenix.
  rerender({ input: 'mesa & co' });
  await questions[1].answer(suggestions('Tempe'));
  expect(result.current).toMatchObject({ data: [{ description: 'Phoenix' }], loading: true });
  await questions[2].answer(suggestions('Mesa'));
  expect(result.current).toMatchObject({ data: [{ description: 'Mesa' }], loading: false });
  // Without the encoding in requestUrl, the ampersand would end the parameter and leave only 'mesa
  // '.
  expect(questions[2].query.get('input')).toBe('mesa & co');

  rerender({ input: '' });
  expect(result.current).toEqual({ data: [], loading: false, hasError: false });
  expect(questions).toHaveLength(3);
});

// Both spellings of the coordinates give the same latlng text, whether they are strings or
// numbers; a ready-made latlng passes unchanged.
it.each<[Geocodable, string, string | null]>([
  ['85 W Main St, Mesa', 'address', '85 W Main St, Mesa'],
  [{ latitude: '33.45', longitude: '-112.07' }, 'latlng', '33.45, -112.07'],
  [{ lat: 33.45, lng: -112.07 }, 'latlng', '33.45, -112.07'],
  [{ latlng: '1,2' }, 'latlng', '1,2'],
])('looks up %p', async (place, parameter, value) => {
  const { result } = renderHook(() => useGeocode(place));
  expect(questions[0].query.get(parameter)).toBe(value);
  // Finding nothing is an error for geocoding, while suggestPlaces turns the same status into an
  // empty list.
  await questions[0].answer({ status: 'ZERO_RESULTS', results: [] });
  expect(result.current).toMatchObject({ data: [], hasError: true, error: { status: 'ZERO_RESULTS' } });
});

it('sends no request for an unknown position', () => {
  // Zero counts as unknown, so pointOf returns undefined and geocodeUrl an empty URL.
  const { result } = renderHook(() => useGeocode({ lat: 0, lng: 0 }));
  expect(result.current).toEqual({ data: [], loading: false, hasError: false });
  expect(questions).toEqual([]);
});

it('keeps the last place when none is chosen', async () => {
  const { result, rerender } = renderHook(usePlaceDetails, { initialProps: { placeId: 'mesa' } });
  await questions[0].answer({ status: 'OK', result: { place_id: 'mesa' } });
  // An empty placeId keeps the last place, whereas an empty input clears the suggestions.
  rerender({ placeId: '' });
  expect(result.current).toEqual({ data: { place_id: 'mesa' }, loading: false, hasError: false });
  expect(questions).toHaveLength(1);
});

it('keeps its data when the next URL fails', async () => {
  // getJson logs the failure that this test provokes.
  jest.spyOn(console, 'log').mockImplementation();
  const { result } = renderHook(() => useFetch<{ a?: number }>('https://one.example'));
  await questions[0].answer({ a: 1 });
  // This rejection takes the place of the recording mock for one call, so the second request never
  // appears in questions.
  fetched.mockRejectedValueOnce(new TypeError('Network request failed'));
  act(() => result.current[1]('https://two.example'));
  // The old data stay available while the new URL loads, and error is false until the request has
  // settled.
  expect(result.current[0]).toEqual({ data: { a: 1 }, error: false, loading: true });
  await waitFor(() => expect(result.current[0]).toEqual({ data: { a: 1 }, error: true, loading: false }));
});

/**
 * The types are given as one space-separated string, and the short name defaults to the long one.
 */
const part = (types: string, long_name: string, short_name = long_name) => ({
  types: types.split(' '),
  long_name,
  short_name,
});
const arizona = part('administrative_area_level_1 political', 'Arizona', 'AZ');
const usa = part('country political', 'United States', 'US');

// A missing country doesn't prevent a state from being found. For San Juan the country code PR
// becomes the state, as it is listed in TERRITORIES; Ontario's ON is no StateCode, so the state
// stays empty although the city is kept.
it.each([
  [
    'a house',
    [
      part('street_number', '85'),
      part('route', 'West Main Street', 'W Main St'),
      part('locality political', 'Mesa'),
      arizona,
      usa,
      part('postal_code', '85201'),
    ],
    { line1: '85 West Main Street', city: 'Mesa', state: 'AZ', postalCode: '85201' },
  ],
  ['a town', [part('locality', 'Mesa'), arizona], { line1: '', city: 'Mesa', state: 'AZ', postalCode: '' }],
  [
    'a borough',
    [part('political sublocality', 'Brooklyn'), part('administrative_area_level_1', 'New York', 'NY')],
    { line1: '', city: 'Brooklyn', state: 'NY', postalCode: '' },
  ],
  [
    'a territory',
    [part('locality', 'San Juan'), part('country', 'Puerto Rico', 'PR')],
    { line1: '', city: 'San Juan', state: 'PR', postalCode: '' },
  ],
  [
    'a place abroad',
    [
      part('locality', 'Windsor'),
      part('administrative_area_level_1', 'Ontario', 'ON'),
      part('country', 'Canada', 'CA'),
    ],
    { line1: '', city: 'Windsor', state: '', postalCode: '' },
  ],
])('extracts the address of %s', (_, components, address) => {
  expect(extractAddress(components)).toEqual(address);
  const location = { lat: 33.4, lng: -111.8 };
  expect(extractAddress(components, { location })).toEqual({ ...address, ...location });
});

// A degree of a great circle is 3958.8 × π / 180 ≈ 69.09 miles, rounded to 69.1. At 60° north the
// cosine is 0.5, which halves a degree of longitude to about 34.5. Ninety degrees make about
// 6218.5.
it.each([
  ['a degree northwards', { lat: 33, lng: -112 }, { lat: 34, lng: -112 }, 69.1],
  ['a degree westwards at 60° north', { lat: 60, lng: -112 }, { lat: 60, lng: -113 }, 34.5],
  ['a quarter of the globe', { lat: 0, lng: 0 }, { lat: 0, lng: 90 }, 6218.5],
  ['no way at all', { lat: 33.4484, lng: -112.074 }, { lat: 33.4484, lng: -112.074 }, 0],
])('measures %s in miles', (_, from, to, miles) => {
  expect(getDistance(from, to)).toBe(miles);
  // The distance has to be the same in both directions.
  expect(getDistance(to, from)).toBe(miles);
});
