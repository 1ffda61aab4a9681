import { request } from '@wren/device';

/** Fetches JSON from a URL, ignoring the HTTP status. */
export const getJson = async <Data>(address: string, signal?: AbortSignal): Promise<Data> => {
  try {
    return await (await request(address, { signal })).json();
  } catch (error) {
    if (!signal?.aborted) console.log('dispatching failure', error);
    throw error;
  }
};
