/*
 * Builds the links for map and chat apps from plain data, without asking whether an app is
 * installed. Null stands for a link that can't be made or doesn't apply to the platform.
 */
import type { OperatingSystem } from '@/platform/os';
import type { ContactRow } from './use-contact-data';

export type ContactLinks = Record<'waze' | 'appleMaps' | 'googleMaps' | 'whatsapp', string | null>;

export interface ContactTargets {
  address: Pick<ContactRow, 'text' | 'url'> | null;
  phone: Pick<ContactRow, 'text'> | null;
  location?: { latitude: number; longitude: number } | null;
}

interface Settings {
  os: OperatingSystem;
  wazeByPosition: boolean;
  wazeOnTheWeb: boolean;
}

export function buildContactLinks(
  { address, phone, location }: ContactTargets,
  { os, wazeByPosition, wazeOnTheWeb }: Settings,
): ContactLinks {
  // Everything but digits is removed from the displayed number, so "+00 12-34" ends up as
  // "001234".
  const whatsapp = phone && `https://wa.me/${phone.text.replace(/\D/g, '')}`;
  if (!address) return { waze: null, appleMaps: null, googleMaps: null, whatsapp };

  const byText = `q=${encodeURIComponent(address.text)}`;
  // The comma between the coordinates is encoded too: 1.5 and 2.5 give "ll=1.5%2C2.5".
  const wazeQuery =
    wazeByPosition && location?.latitude && location.longitude
      ? `ll=${encodeURIComponent(`${location.latitude},${location.longitude}`)}`
      : byText;
  return {
    waze: `${wazeOnTheWeb ? 'https://waze.com/ul' : 'waze://'}?${wazeQuery}`,
    appleMaps: os === 'ios' ? `https://maps.apple.com/?${byText}` : null,
    googleMaps: address.url,
    whatsapp,
  };
}
