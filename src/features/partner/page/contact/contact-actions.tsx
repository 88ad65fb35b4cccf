/*
 * Turns the contact links into the action lists of the address sheet and the phone sheet. Both
 * components name every app they know, even when its link is null, because ContactSheet drops
 * entries without a url.
 */
import { icons } from '@/design-system/assets';
import { useTranslation } from '@/shell/i18n';
import type { ContactLinks } from './contact-links';
import { ContactSheet, type ContactSheetProps } from './contact-sheet';

type ActionsProps = Omit<ContactSheetProps, 'type' | 'actions'> & { links: ContactLinks };

const SPOKEN = 'accessibility.contact.bottomsheet';

/**
 * Each key has two uses: it looks up the url in ContactLinks and is the action name reported to
 * tracking. It must therefore stay equal to a field of ContactLinks.
 */
const MAP_APPS = [
  { key: 'waze', name: 'Waze', icon: icons.Waze },
  { key: 'appleMaps', name: 'Maps', icon: icons.Map },
  { key: 'googleMaps', name: 'Google Maps', icon: icons.Map },
] as const;

/**
 * Returns a function instead of finished texts, so the hook runs once per component while the
 * texts can be made inside a map callback.
 */
function useAppTexts(type: ContactSheetProps['type']) {
  const { t } = useTranslation('partner_page');
  return (name: string) => ({
    actionText: t('contact.open_in', { appName: name }),
    accessibilityLabel: t(`${SPOKEN}.${type}.open_app.label`, { app_name: name }),
    accessibilityHint: t(`${SPOKEN}.${type}.open_app.hint`, { app_name: name }),
  });
}

export function ContactAddressActions({ links, ...sheet }: ActionsProps) {
  const textsOf = useAppTexts('address');
  const actions = MAP_APPS.map(({ key, name, icon }) => ({
    key,
    action: key,
    url: links[key],
    icon,
    ...textsOf(name),
  }));
  return <ContactSheet {...sheet} type="address" actions={actions} />;
}

export function ContactPhoneActions({
  links,
  partnerName,
  ...sheet
}: ActionsProps & { partnerName?: string }) {
  const { t } = useTranslation('partner_page');
  const textsOf = useAppTexts('phone');
  // Calling uses the row's own url, which is a plain string, so that entry stays in the list even
  // when the WhatsApp link is null.
  const { text: mask, url } = sheet.row;
  const actions = [
    {
      key: 'call',
      action: 'phone',
      url,
      icon: icons.Phone,
      actionText: t('contact.actions.phone_number.call', { phoneNumber: mask }),
      accessibilityLabel: t(`${SPOKEN}.phone.call.label`, { phone_number: mask }),
      accessibilityHint: t(`${SPOKEN}.phone.call.hint`, { partner_name: partnerName }),
    },
    {
      key: 'whatsapp',
      action: 'whatsapp',
      url: links.whatsapp,
      icon: icons.Whatsapp,
      ...textsOf('WhatsApp'),
    },
  ];
  return <ContactSheet {...sheet} type="phone" actions={actions} />;
}
