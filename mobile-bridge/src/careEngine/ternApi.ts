import { request } from '@wren/device';

const TIMEOUT = 30_000;

/** A care engine request that got no usable response. */
class CareEngineError extends Error {
  name = 'CareEngineError';
}

/** The package's HTTP client for the care engine. Callers pass the full URL, whose base is a bridge parameter. */
export const ternApi = {
  get: async <Data>(
    address: string,
    params: Record<string, string | number | boolean> = {},
  ): Promise<Data> => {
    const entries = Object.entries(params).map(([name, value]) => [name, String(value)]);
    const query = String(new URLSearchParams(entries));
    const aborter = new AbortController();
    const timer = setTimeout(() => aborter.abort(), TIMEOUT);
    try {
      const response = await request(query ? `${address}?${query}` : address, { signal: aborter.signal });
      if (!response.ok) throw new CareEngineError(`The care engine responded with ${response.status}`);
      return await response.json();
    } catch (error) {
      if (aborter.signal.aborted) throw new CareEngineError(`timeout of ${TIMEOUT}ms exceeded`);
      throw error;
    } finally {
      clearTimeout(timer);
    }
  },
};
