/*
 * Lets a reader report a review in two steps: a button presents a bottom sheet, and a row in that
 * sheet opens a modal. The sheet is driven imperatively through a ref, whereas the modal follows
 * React state. The modal is rendered inside the sheet, and closing it resets just that state, so
 * the sheet beneath is not dismissed with it.
 */
import { useRef, useState } from 'react';
import { NavigationHeader } from '@/components/headers';
import { useScreenReader } from '@/components/hooks';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons } from '@/design-system/assets';
import { Box, Divider, Icon, Text } from '@/design-system/kit';
import { Modal } from '@/platform/modal';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { CloseSheetButton } from '../shared/pieces';

/**
 * The modal keeps no state of its own; the owner must turn visible to false when onClose is
 * called.
 */
interface ReportReviewModalProps {
  visible: boolean;
  onClose: () => void;
  /**
   * Used for the spoken hint alone, and undefined as long as the partner has no name.
   */
  partnerName: string | undefined;
}

/**
 * The header button and the system's close request, such as the Android back button, end in the
 * same onClose. Without onRequestClose the back button could not close the modal.
 */
function ReportReviewModal({ visible, onClose, partnerName }: ReportReviewModalProps) {
  const { t } = useTranslation('ratings');
  // Placed on the right, with the left icons emptied, so that the header shows this button and no
  // back arrow.
  const close = {
    icon: icons.Close,
    onPress: onClose,
    accessibilityLabel: t('report_review.modal.accessibility.close_button.label'),
  };
  return (
    <Modal
      visible={visible}
      animationType="slide"
      onRequestClose={onClose}
      accessible
      aria-label={t('report_review.modal.title')}
      accessibilityHint={t('report_review.modal.accessibility.screen_description.label', {
        partnerName,
      })}
    >
      <Box flex={1} bg="white">
        <NavigationHeader
          title={t('report_review.modal.screen_title')}
          background="transparent"
          leftIcons={[]}
          rightIcons={[close]}
          onPress={onClose}
        />
        <Text.H4 bold textAlign="center" p="xlarge" accessibilityRole="header">
          {t('report_review.modal.title')}
        </Text.H4>
      </Box>
    </Modal>
  );
}

/**
 * Each instance owns its sheet and its reporting state, so an owner that reuses the component for
 * another review must give it a new key.
 */
export function ReportReviewBottomSheet({ partnerName }: { partnerName: string | undefined }) {
  const { t } = useTranslation('ratings');
  // The explicit close button inside the sheet is drawn just for screen reader users, who cannot
  // easily drag a sheet down or find its backdrop.
  const isListening = useScreenReader();
  // Null until the sheet has mounted, hence the optional calls: a press before that does nothing.
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  const [isReporting, setIsReporting] = useState(false);

  // The padding of 10 enlarges the touch area on each side, and the margin of -10 takes the same
  // amount back, so the icon occupies its plain size in the row. The rotation by 90 degrees turns
  // the menu icon on its side.
  return (
    <>
      <Box
        as={Pressable}
        accessibilityRole="button"
        accessibilityLabel={t('report_review.accessibility.more_options_button.label')}
        accessibilityHint={t('report_review.accessibility.more_options_button.supplementary')}
        onPress={() => sheet.current?.presentModal()}
        p={10}
        m={-10}
      >
        <Icon as={icons.MenuMore} size="large" style={{ transform: [{ rotate: '90deg' }] }} />
      </Box>
      <DynamicBottomSheetModal ref={sheet} testID="ReportReviewBottomSheet">
        {isListening && (
          <Box alignItems="flex-end" mr="medium">
            <CloseSheetButton
              label={t('report_review.bottomsheet.accessibility.close_button.label')}
              onPress={() => sheet.current?.dismissModal()}
            />
          </Box>
        )}
        <Box
          as={Pressable}
          accessibilityRole="button"
          accessibilityHint={t(
            'report_review.bottomsheet.accessibility.report_button.supplementary',
          )}
          onPress={() => setIsReporting(true)}
          flexDirection="row"
          alignItems="center"
          gap="xsmall"
          ph="medium"
          pv="large"
        >
          <Icon as={icons.Flag} fill="secondary" size="large" />
          <Text.Body1 bold flex={1} numberOfLines={1}>
            {t('report_review.bottomsheet.report_button')}
          </Text.Body1>
        </Box>
        <Divider mb="large" />
        <ReportReviewModal
          visible={isReporting}
          onClose={() => setIsReporting(false)}
          partnerName={partnerName}
        />
      </DynamicBottomSheetModal>
    </>
  );
}
