/*
 * Shows the sheet for one address or phone number, with a row for each app that has a url and, if
 * the configuration allows it, a row that copies the text. The caller's actions are first reduced
 * to rows with a press handler, and the copy row is added at the end. Opening an app reports the
 * action, starts the link and closes the sheet, whereas copying keeps the sheet open to show its
 * confirmation.
 */
import { Fragment, useRef } from 'react';
import { useScreenReader } from '@/components/hooks';
import { DIMENS } from '@/components/style-constants';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, Divider, Icon, Snackbar, type SnackbarHandle, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { clipboard } from '@/platform/clipboard';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { logger, trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { CloseSheetButton } from '../../shared/pieces';
import { placeText } from '../../shared/spoken-list';
import type { ContactRow } from './use-contact-data';

interface ActionLook {
  key: string;
  icon: IconDrawing;
  actionText: string;
  accessibilityLabel: string;
  accessibilityHint?: string;
}

type ActionItem = ActionLook & { onPress: () => void };

/**
 * Positions are counted in the list as given, after unusable actions have gone, so the spoken
 * place matches what is on the screen. Dividers stand only between rows, because the first row
 * gets none.
 */
function ContactActionList({ data }: { data: readonly ActionItem[] }) {
  const { t } = useTranslation('partner_page');
  return data.map(({ key, icon, actionText, accessibilityLabel: label, ...others }, index) => (
    <Fragment key={key}>
      {index > 0 && <Divider />}
      <Box
        as={Pressable}
        accessibilityRole="button"
        accessibilityLabel={label && `${placeText(t, index, data.length)}. ${label}`}
        accessibilityHint={others.accessibilityHint}
        onPress={others.onPress}
        testID={`test_${key}`}
        flexDirection="row"
        alignItems="center"
        pv="large"
        style={({ pressed }) => pressed && { opacity: DIMENS.activeOpacity }}
      >
        <Icon as={icon} fill="secondary" size="large" mh="xxsmall" />
        <Text.Body1 bold flex={1}>
          {actionText}
        </Text.Body1>
      </Box>
    </Fragment>
  ));
}

function ContactActionsHeader({ title }: { title: string }) {
  return (
    <Box pb="small" ph="medium">
      <Text.Body2 bold mh="xxlarge" textAlign="center" numberOfLines={1} accessibilityRole="header">
        {title}
      </Text.Body2>
    </Box>
  );
}

/**
 * The keys of this table are also the permitted values of the sheet's type. A new kind of contact
 * needs an entry here, plus spoken texts under the same name.
 */
const COPYING = {
  address: { key: 'copyAddress', texts: 'contact.actions.address', testID: 'test_feedbackAddress' },
  phone: {
    key: 'copyPhoneNumber',
    texts: 'contact.actions.phone_number',
    testID: 'test_feedbackPhone',
  },
};

export interface ContactSheetProps {
  partnerId: string;
  type: keyof typeof COPYING;
  row: ContactRow;
  /** Actions without an address are left out. */
  actions: readonly (ActionLook & { action: string; url: string | null })[];
  openUrl: (url: string) => Promise<void>;
  closeModal: () => void;
}

/** The apps that can open an address or phone number, and a button to copy it. */
export function ContactSheet({
  partnerId,
  type,
  row,
  actions,
  openUrl,
  closeModal,
}: ContactSheetProps) {
  const { t } = useTranslation('partner_page');
  const canCopy = useConfig('enablePartnerContactCopyActions');
  const isListening = useScreenReader();
  const feedback = useRef<SnackbarHandle>(null);
  const { key, texts, testID } = COPYING[type];
  const spokenCopy = `accessibility.contact.bottomsheet.${type}.copy`;

  const report = (action: string) =>
    trackEvent('partner_page_contact_open_action', { partner_id: partnerId, type, action });

  // The link is not awaited, so the sheet starts to close without waiting for the other app or for
  // an answer from openUrl.
  function open(action: string, url: string) {
    report(action);
    void openUrl(url);
    closeModal();
  }

  // The clipboard answers later, when the snackbar may already be gone, hence the optional call.
  // Screen reader users get the confirmation as an announcement as well.
  function confirmCopy() {
    feedback.current?.open();
    if (isListening) accessibility.announce(t(`${spokenCopy}.feedback`));
  }

  // Confirmation waits for the clipboard, and a failed write logs a warning instead. The tracking
  // event doesn't wait, so it counts presses and not successful copies.
  function copy() {
    clipboard.setString(row.text).then(confirmCopy, (error) => logger.warning('copy', error));
    report('copy');
  }

  // Filters and converts in one pass: an empty array removes the action. With the urls null, null
  // and "x", one row is left, and its handler holds a url known to be a string.
  const opening = actions.flatMap(({ action, url, ...look }) =>
    url ? [{ ...look, onPress: () => open(action, url) }] : [],
  );
  // This row has no accessibilityHint, so the list passes undefined for it.
  const copying = {
    key,
    icon: icons.Copy,
    actionText: t(`${texts}.copy`),
    accessibilityLabel: t(`${spokenCopy}.label`),
    onPress: copy,
  };

  return (
    <Box>
      <Box alignItems="flex-end" mr="medium" mb="xxsmall">
        <CloseSheetButton
          label={t('accessibility.contact.bottomsheet.close_options')}
          onPress={closeModal}
        />
      </Box>
      <ContactActionsHeader title={row.text} />
      <Divider />
      <Box ph="medium">
        <ContactActionList data={canCopy ? [...opening, copying] : opening} />
      </Box>
      {canCopy && (
        <Snackbar
          ref={feedback}
          message={t(`${texts}.copied`)}
          icon={icons.CheckedFull}
          duration="fast"
          testID={testID}
          position="absolute"
          left="medium"
          right="medium"
          bottom="xxsmall"
          m={0}
        />
      )}
    </Box>
  );
}
