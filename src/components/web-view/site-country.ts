import { getDeviceCountry } from '@/shell/legacy-texts';

/** The device's country by the name that the web site gives it. */
export function getSiteCountry(): string {
  const country = getDeviceCountry();
  return country === 'gb' ? 'uk' : country;
}
