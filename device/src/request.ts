import { fetchInTime } from './fetchInTime';
import type { Request } from './request.types';

/** Expo's `fetch` reports every transport failure this way, an abort included. */
const isTransportFailure = (error: unknown) =>
  error instanceof Error && error.message.startsWith('fetch failed');

export const request: Request = async (input, init) => {
  try {
    return await fetchInTime(input, init);
  } catch (error) {
    if (isTransportFailure(error) && !init?.signal?.aborted)
      throw new TypeError('Network request failed', { cause: error });
    throw error;
  }
};
