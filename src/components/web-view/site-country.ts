/** The web site's name for a country code. */
export function toSiteCountry(code: string): string {
  const country = code.toLowerCase();
  return country === 'gb' ? 'uk' : country;
}
