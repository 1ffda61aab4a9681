import { request } from '@wren/device';
import { useEffect, useState } from 'react';
import { settings } from '#/core/settings';

type Path = { alias?: string | null };

interface Lookup {
  data: Path | null;
  error: unknown;
}

const lookupUrl = (locationIds: string[]) => {
  const query = new URLSearchParams([
    ['fields[node--location]', 'path'],
    ['filter[field_location_id][operator]', 'IN'],
    ...locationIds.map(id => ['filter[field_location_id][value][]', id]),
  ]);
  return `${settings.contentAddress}/node/location/?${query}`;
};

const lookUp = async (address: string, signal: AbortSignal): Promise<Lookup> => {
  try {
    const response = await request(address, { headers: { Accept: 'application/json' }, signal });
    if (!response.ok) throw new Error('Failed to fetch data');
    const nodes: { data?: { attributes?: { path?: Path } }[] } = await response.json();
    return { data: nodes.data?.[0]?.attributes?.path ?? null, error: null };
  } catch (error) {
    return { data: null, error };
  }
};

/** Looks up the path of a centre's page on the urgent-care website. Skips the request without ids. */
export const useDrupalLocationPath = (locationIds: string[]) => {
  const address = locationIds.length ? lookupUrl(locationIds) : undefined;
  const [finished, setFinished] = useState<Lookup & { address: string }>();

  useEffect(() => {
    if (!address) return;
    const controller = new AbortController();
    void lookUp(address, controller.signal).then(lookup => {
      if (!controller.signal.aborted) setFinished({ ...lookup, address });
    });
    return () => controller.abort();
  }, [address]);

  const lookup = finished?.address === address ? finished : undefined;
  return { data: lookup?.data ?? null, error: lookup?.error ?? null, loading: Boolean(address) && !lookup };
};
