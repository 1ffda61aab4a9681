import { fetchInTime } from './fetchInTime';
import type { Request } from './request.types';
import { withinTime } from './withinTime';

/** Expo's `fetch` reports every transport failure this way, an abort included. */
const isTransportFailure = (error: unknown) =>
  error instanceof Error && error.message.startsWith('fetch failed');

const LONGEST_DOWNLOAD = 5 * 60_000;

/** Expo's `text()`, which `json()` calls too, never settles if the connection breaks off while the body arrives. */
const readInTime = (response: Response) => {
  const read = response.text.bind(response);
  return Object.assign(response, { text: () => withinTime(LONGEST_DOWNLOAD, read()) });
};

export const request: Request = async (input, init) => {
  try {
    return readInTime(await fetchInTime(input, init));
  } catch (error) {
    if (isTransportFailure(error) && !init?.signal?.aborted)
      throw new TypeError('Network request failed', { cause: error });
    throw error;
  }
};
