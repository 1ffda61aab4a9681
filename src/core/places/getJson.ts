import { request } from '@wren/device';

/** Fetches JSON from a URL, ignoring the HTTP status. */
export const getJson = async <Answer>(address: string, signal?: AbortSignal): Promise<Answer> => {
  try {
    return await (await request(address, { signal })).json();
  } catch (error) {
    if (!signal?.aborted) console.log('dispatching failure', error);
    throw error;
  }
};
