/** `fetch`, except that a network failure rejects with "Network request failed" on every platform. */
export type Request = typeof fetch;
