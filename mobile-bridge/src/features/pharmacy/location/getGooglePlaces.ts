import { request } from '@wren/device';
import { settings } from '../../../settings';

interface Point {
  lat: number;
  lng: number;
}

export interface Candidate {
  formatted_address?: string;
  name?: string;
  place_id: string;
  geometry: { location: Point; viewport: { northeast: Point; southwest: Point } };
}

/** Searches the map service; returns no places on any failure. */
export const getGooglePlaces = async (
  key: string,
  input: string,
  inputType: 'textquery' | 'phonenumber' = 'textquery',
): Promise<Candidate[]> => {
  const query = `key=${key}&input=${encodeURIComponent(input)}&inputtype=${inputType}&fields=geometry,place_id,name,formatted_address`;
  try {
    const response = await request(`${settings.maps.address}/maps/api/place/findplacefromtext/json?${query}`);
    const { status, candidates }: { status: string; candidates?: Candidate[] } = await response.json();
    if (status === 'OK' && candidates?.length) return candidates;
    console.log('No coordinates found for the address:', input);
  } catch (error) {
    console.log('Error fetching data:', String(error));
  }
  return [];
};
