import type { MapApp, MapPlace } from './mapApps.types';

const filled = (parts: Record<string, string | undefined>) =>
  new URLSearchParams(Object.entries(parts).filter((part): part is [string, string] => Boolean(part[1])));

/** The URL that opens the place in a map app, or in the browser if the app isn't installed. */
export const mapUrl = (app: MapApp['id'], place: MapPlace) => {
  const { name, address, latitude, longitude, googlePlaceId } = place;
  const coordinates =
    latitude !== undefined && longitude !== undefined ? `${latitude},${longitude}` : undefined;
  const words = [name, address].filter(Boolean).join(', ');
  if (app === 'apple-maps') {
    return `https://maps.apple.com/?${filled({ q: name || address, address: coordinates ? undefined : address, ll: coordinates })}`;
  }
  const query = filled({ api: '1', query: words || coordinates, query_place_id: googlePlaceId });
  return `https://www.google.com/maps/search/?${query}`;
};
