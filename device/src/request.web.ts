import type { Request } from './request.types';

export const request: Request = async (input, init) => {
  try {
    return await fetch(input, init);
  } catch (error) {
    // Browsers word it each in their own way.
    if (error instanceof TypeError) throw new TypeError('Network request failed', { cause: error });
    throw error;
  }
};
