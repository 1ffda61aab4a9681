import { fetchInTime } from './fetchInTime';
import type { Request } from './request.types';

export const request: Request = async (input, init) => {
  try {
    return await fetchInTime(input, init);
  } catch (error) {
    // Each browser has its own message for this.
    if (error instanceof TypeError) throw new TypeError('Network request failed', { cause: error });
    throw error;
  }
};
