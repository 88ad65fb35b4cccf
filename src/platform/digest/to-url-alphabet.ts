/**
 * Turns base64 into its URL-safe form by swapping "+" and "/" and dropping the padding.
 */
export const toUrlAlphabet = (base64: string) =>
  base64.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
