/**
 * The SHA-256 digest of a text in URL-safe base64 without padding. Undefined where the device
 * doesn't offer digests.
 */
export type Digest = (text: string) => Promise<string | undefined>;
