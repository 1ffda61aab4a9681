import { request } from '@wren/device';

/** The JSON at an address, whatever the status that it comes with. */
export const getJson = async <Answer>(address: string, signal?: AbortSignal): Promise<Answer> => {
  try {
    return await (await request(address, { signal })).json();
  } catch (error) {
    if (!signal?.aborted) console.log('dispatching failure', error);
    throw error;
  }
};
