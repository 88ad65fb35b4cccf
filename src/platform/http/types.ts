/**
 * The platform's request function. A request that never reached the server rejects with a TypeError
 * "Network request failed" on every platform: the app tells network errors by these words.
 */
export type Request = typeof globalThis.fetch;
