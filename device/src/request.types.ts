/** Sends a request. One that doesn't reach its service fails with "Network request failed", wherever the app runs. */
export type Request = typeof fetch;
