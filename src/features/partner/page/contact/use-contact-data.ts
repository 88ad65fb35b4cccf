/*
 * Converts a partner's contact data into rows that are ready to draw, with the text, the url to
 * open, the spoken texts and the tracking event together. A kind of contact with incomplete data
 * becomes null instead of a partial row, so users of a row need no further checks on its text or
 * url.
 */
import { type IconDrawing, icons } from '@/design-system/assets';
import type { AnalyticsParams } from '@/platform/analytics';
import { useTranslation } from '@/shell/i18n';
import type { PageDetails } from '../types';

export const CONTACT_TYPES = { MAP: 'map', PHONE: 'phone', WEBSITE: 'website' } as const;

export type ContactRecord = NonNullable<PageDetails['contact']> & { name?: string | null };

export interface ContactRow {
  key: (typeof CONTACT_TYPES)[keyof typeof CONTACT_TYPES];
  url: string;
  icon: IconDrawing;
  text: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  event: string;
  eventParams?: AnalyticsParams;
}

/** The rows with contact data. A row needs a text to show and an address to open. */
export function useContactData({
  address,
  phone,
  website,
  name,
}: ContactRecord): Record<'address' | 'phone' | 'website', ContactRow | null> {
  const { t } = useTranslation('partner_page');
  // The label gets values specific to the kind of contact, while each hint gets the partner's
  // name, which may be missing.
  const spoken = (kind: string, values: Record<string, string>) => ({
    accessibilityLabel: t(`accessibility.contact.${kind}.label`, values),
    accessibilityHint: t(`accessibility.contact.${kind}.hint`, { partner_name: name }),
  });

  // The shown text and the opened url come from different fields. A phone with number "1234" and
  // mask "12-34" shows and speaks "12-34" but opens "tel:1234". For a website the authority is
  // shown, while the label and the event receive the full link.
  return {
    address:
      address?.mapsUrl && address.fullAddress
        ? {
            key: CONTACT_TYPES.MAP,
            url: address.mapsUrl,
            icon: icons.Map,
            text: address.fullAddress,
            ...spoken('address', { full_address: address.fullAddress }),
            event: 'partner_location_selected',
          }
        : null,
    phone:
      phone?.number && phone.mask
        ? {
            key: CONTACT_TYPES.PHONE,
            url: `tel:${phone.number}`,
            icon: icons.Smartphone,
            text: phone.mask,
            ...spoken('phone', { number: phone.mask }),
            event: 'partner_phone_selected',
          }
        : null,
    website:
      website?.link && website.authority
        ? {
            key: CONTACT_TYPES.WEBSITE,
            url: website.link,
            icon: icons.NetworkOn,
            text: website.authority,
            ...spoken('link', { link_url: website.link }),
            event: 'partner_link_selected',
            eventParams: { link: website.link },
          }
        : null,
  };
}
