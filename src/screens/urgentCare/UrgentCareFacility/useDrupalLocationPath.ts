/*
 * Asks the content server for the location nodes that match a centre's ids and returns the path of
 * the first. The ids become an address, the address a memoised loader, and `useRequest` runs that
 * loader.
 */
import { request } from '@wren/device';
import { useRequest } from '@wren/mobile-ui';
import { useMemo } from 'react';
import { settings } from '#/core/settings';

type Path = { alias?: string | null };

/**
 * Repeats the value parameter for each id, so two ids give two values for the `IN` operator.
 */
const lookupUrl = (locationIds: string[]) => {
  const query = new URLSearchParams([
    ['fields[node--location]', 'path'],
    ['filter[field_location_id][operator]', 'IN'],
    ...locationIds.map(id => ['filter[field_location_id][value][]', id]),
  ]);
  return `${settings.contentAddress}/node/location/?${query}`;
};

/**
 * A failed status throws and so ends up as the hook's `error`. No matching node, or one without a
 * path, is a normal result of null.
 */
const lookUp = async (address: string, signal: AbortSignal) => {
  const response = await request(address, { headers: { Accept: 'application/json' }, signal });
  if (!response.ok) throw new Error('Failed to fetch data');
  const nodes: { data?: { attributes?: { path?: Path } }[] } = await response.json();
  return nodes.data?.[0]?.attributes?.path ?? null;
};

/** Looks up the path of a centre's page on the urgent-care website. Skips the request without ids. */
export const useDrupalLocationPath = (locationIds: string[]) => {
  const address = locationIds.length ? lookupUrl(locationIds) : undefined;
  // Keyed by the address string, so a new array with the same ids keeps the same loader.
  const load = useMemo(
    () => (address ? (signal: AbortSignal) => lookUp(address, signal) : undefined),
    [address],
  );
  const { data = null, error = null, loading } = useRequest(load, { keepsLast: false });
  return { data, error, loading };
};
