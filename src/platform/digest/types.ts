/**
 * SHA-256 of a text, in the alphabet of addresses and without padding. Nothing where the device
 * keeps it back.
 */
export type Digest = (text: string) => Promise<string | undefined>;
