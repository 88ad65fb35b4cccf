/*
 * Lists a partner's address, phone and website and handles a press on any of them. With contact
 * sheets switched off, and for websites in either case, the press opens the url directly.
 * Otherwise it shows the sheet for that row, whose actions use links already reduced to the
 * available apps. A ref remembers which sheet should be open, so that a late dismissal of one
 * sheet can't close the other.
 */
import { use, useRef } from 'react';
import { useOpenExternalUrl } from '@/components/links';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { DIMENS } from '@/components/style-constants';
import { Box, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { placeText, SpokenList } from '../../shared/spoken-list';
import { trackRecord } from '../../tracking';
import { PartnerTrackerContextRef } from '../tracker-context';
import { ContactAddressActions, ContactPhoneActions } from './contact-actions';
import type { ContactTargets } from './contact-links';
import { useContactActionsConfig } from './use-contact-actions-config';
import {
  CONTACT_TYPES,
  type ContactRecord,
  type ContactRow,
  useContactData,
} from './use-contact-data';

interface ContactListProps {
  data: readonly ContactRow[];
  contactHandler: (row: ContactRow) => void;
}

function ContactList({ data, contactHandler }: ContactListProps) {
  const { t } = useTranslation('partner_page');
  return (
    <SpokenList items={data} keyOf={({ key }) => key} testID="contactList">
      {(row, index) => (
        <Box
          as={Pressable}
          accessibilityRole="button"
          accessibilityLabel={`${placeText(t, index, data.length)} ${row.accessibilityLabel}`}
          accessibilityHint={row.accessibilityHint}
          onPress={() => contactHandler(row)}
          flexDirection="row"
          alignItems="center"
          minHeight={44}
          pv="xxsmall"
          ph="medium"
          style={({ pressed }) => pressed && { opacity: DIMENS.activeOpacity }}
        >
          <Icon aria-hidden as={row.icon} size="xsmall" fill="vibin" />
          <Text.Body2 flex={1} ml="xxsmall" mr="medium" color="secondary" numberOfLines={1}>
            {row.text}
          </Text.Body2>
        </Box>
      )}
    </SpokenList>
  );
}

/**
 * The two modal callbacks tell the parent when a sheet is requested and when contact is finished.
 * Moving from one sheet to the other calls the first again without calling the second in between.
 */
interface ContactProps extends Pick<ContactTargets, 'location'> {
  partnerId: string;
  partnerName?: string;
  contact: ContactRecord;
  onPresentContactModal?: () => void;
  onDismissContactModal?: () => void;
}

export function Contact({
  partnerId,
  partnerName,
  contact,
  location,
  onPresentContactModal,
  onDismissContactModal,
}: ContactProps) {
  const recordRef = use(PartnerTrackerContextRef);
  const hasSheets = useConfig('enablePartnerContactActions');
  const { address, phone, website } = useContactData(contact);
  const { links } = useContactActionsConfig({ address, phone, location });
  const openUrl = useOpenExternalUrl({
    sentryEnabledToggleConfig: 'enablePartnerPageUrlLogToSentry',
  });
  const addressSheet = useRef<DynamicBottomSheetModalHandle>(null);
  const phoneSheet = useRef<DynamicBottomSheetModalHandle>(null);
  // Holds the key of the row whose sheet should be open, or undefined for none. It is a ref
  // because the dismissal callbacks need its current value and nothing drawn depends on it.
  const presented = useRef<ContactRow['key']>(undefined);

  function contactHandler({ key, url, event, eventParams }: ContactRow) {
    // Tracking comes before the branch, so presses that open a url directly are recorded too.
    trackRecord(event, recordRef, eventParams);
    if (!hasSheets || key === CONTACT_TYPES.WEBSITE) return void openUrl(url);

    const isAddress = key === CONTACT_TYPES.MAP;
    // The key must change before the other sheet is dismissed. If the phone sheet is open and the
    // address is pressed, this becomes 'map'; the phone sheet's dismissal then compares 'phone'
    // with 'map' and does nothing.
    presented.current = key;
    (isAddress ? phoneSheet : addressSheet).current?.dismissModal();
    (isAddress ? addressSheet : phoneSheet).current?.presentModal();
    onPresentContactModal?.();
  }

  function closeModal() {
    // Cleared first, so that the dismissals requested below no longer match in handleDismissal.
    // Otherwise they would lead back here and tell the parent a second time.
    presented.current = undefined;
    phoneSheet.current?.dismissModal();
    addressSheet.current?.dismissModal();
    onDismissContactModal?.();
  }

  /** Called when a sheet has closed. The other sheet may be open by then, and must stay. */
  function handleDismissal({ key }: ContactRow) {
    if (presented.current === key) closeModal();
  }

  const shared = { partnerId, links, openUrl, closeModal };
  // Rows without data are filtered out, and a sheet is mounted only if its row exists. A sheet's
  // ref can therefore be empty, which is why the calls on it are optional.
  return (
    <>
      <ContactList
        data={[address, phone, website].filter((row) => row !== null)}
        contactHandler={contactHandler}
      />
      {hasSheets && address && (
        <DynamicBottomSheetModal
          ref={addressSheet}
          testID="addressActionsList"
          onDismiss={() => handleDismissal(address)}
        >
          <ContactAddressActions {...shared} row={address} />
        </DynamicBottomSheetModal>
      )}
      {hasSheets && phone && (
        <DynamicBottomSheetModal
          ref={phoneSheet}
          testID="phoneActionsList"
          onDismiss={() => handleDismissal(phone)}
        >
          <ContactPhoneActions {...shared} row={phone} partnerName={partnerName} />
        </DynamicBottomSheetModal>
      )}
    </>
  );
}
