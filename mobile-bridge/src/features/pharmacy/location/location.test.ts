import { formatZip } from '../records/pharmacyTexts';
import { getGoogleDirectionsLink } from './directionsLinks';
import { getBestPlace } from './getBestPlace';
import type { Candidate } from './getGooglePlaces';

const parts = { address: '12 Elm Street', city: 'Tempe', state: 'AZ', zip: '85281' };
const here = '12 Elm Street, Tempe, AZ 85281, USA';
const nearby = '90 Oak Street, Tempe, AZ 85281, USA';
const faraway = '1 Broadway, New York, NY 10004, USA';

test.each([
  ['the whole address beats some of its parts', [`Shop|${nearby}`, `Shop|${here}`], 1],
  ['the name decides within one building', [`Photo Center|${here}`, `CVS Pharmacy|${here}`], 1],
  [
    'three words of the name beat the whole name',
    [`CVS/pharmacy #452|${here}`, `452 CVS Pharmacy|${here}`],
    1,
  ],
  ['the first of equals wins', [`CVS|${here}`, `CVS|${here}`], 0],
  ['a candidate that matches nothing is never chosen', [`Shop|${faraway}`], undefined],
  ['no candidates', [], undefined],
])('%s', (_, found, best) => {
  const candidates = found.map((line, index) => {
    const [name, formatted_address] = line.split('|');
    return { name, formatted_address, place_id: String(index) } as Candidate;
  });
  expect(getBestPlace(candidates, parts, 'CVS/pharmacy #452')?.placeId).toBe(best?.toString());
});

test.each([
  [{ placeId: 'p1', placeName: 'CVS #4' }, 'destination_place_id=p1&destination=CVS%20%234'],
  [
    { placeId: 'p1', coordinate: { latitude: 33, longitude: -112 } },
    'destination_place_id=p1&destination=33,-112',
  ],
  [{ placeName: 'CVS' }, 'destination=CVS%2012%20Elm'],
  [{ placeId: 'p1' }, 'destination=12%20Elm'],
])('directions to %j', (known, query) => {
  expect(getGoogleDirectionsLink({ address: '12 Elm', ...known })).toBe(
    `https://www.google.com/maps/dir/?api=1&${query}`,
  );
});

test.each([
  ['85281', '85281'],
  ['852811234', '85281-1234'],
  ['85281-1234', '85281-1234'],
])('the zip code %s is formatted as %s', (zip, shown) => expect(formatZip(zip)).toBe(shown));
