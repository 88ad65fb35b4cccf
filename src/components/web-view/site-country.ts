/** A country by the name that the web site gives it. */
export function toSiteCountry(code: string): string {
  const country = code.toLowerCase();
  return country === 'gb' ? 'uk' : country;
}
