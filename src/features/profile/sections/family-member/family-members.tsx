/*
 * Shows a removable invitation to add family members and reports each step the member takes with
 * it. Visibility depends on the server's availability flag and on a stored removal mark. The close
 * button opens a confirmation sheet through a ref, and the sheet reports back only whether the
 * removal was confirmed. The parent component then stores the choice, tracks it and dismisses the
 * sheet, so all state and tracking stay in one place.
 */
import { type Ref, useRef } from 'react';
import { useWhen } from '@/components/hooks';
import { PressableOpacity } from '@/components/result-item';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { COLORS, DIMENS } from '@/components/style-constants';
import { icons } from '@/design-system/assets';
import { Box, Button, Divider, Icon, Text } from '@/design-system/kit';
import { keycloak } from '@/session/identity';
import { useUser } from '@/session/user-provider';
import { StorageKeysDictionary } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useStorage } from '@/shell/storage';
import type { SectionProps } from '../../shared/section';
import { Divisor } from '../../shared/section-header';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import type { FamilyMemberFragmentFragment as Fragment } from './documents.generated';
import { FamilyMembersCard } from './family-members-card';
import {
  type FamilyMemberEvent,
  familyMemberTrackerEvents,
  FamilyMemberTrackerKeys as Keys,
} from './tracking';

/**
 * Only passes the choice on, true for removal and false for undo. It doesn't close itself: onClose
 * has to dismiss the sheet in both cases.
 */
function CloseConfirmation({
  ref,
  onClose,
}: {
  ref: Ref<DynamicBottomSheetModalHandle>;
  onClose: (confirmed: boolean) => void;
}) {
  const { t } = useTranslation('family_member');
  return (
    <DynamicBottomSheetModal ref={ref} modalBackgroundColor="white">
      <Box testID="bottom_sheet_area" p="medium" gap="small">
        <Text.H5 bold textAlign="center" accessibilityRole="header">
          {t('profile_widget.removal_feedback_title')}
        </Text.H5>
        <Divider />
        <Text.Body2 textAlign="center" mb="xxsmall">
          {t('profile_widget.removal_feedback_subtitle')}
        </Text.Body2>
        <Button full onPress={() => onClose(true)}>
          {t('profile_widget.removal_feedback_ok_button')}
        </Button>
        <Button.Text full secondary onPress={() => onClose(false)}>
          {t('profile_widget.removal_feedback_undo_button')}
        </Button.Text>
      </Box>
    </DynamicBottomSheetModal>
  );
}

export function FamilyMembers({ position, sectionData }: SectionProps<Fragment>) {
  const { t } = useTranslation('family_member');
  const { user } = useUser();
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  // Stored for the phone and not for the member, so it stays after a sign-out.
  const [removed, setRemoved] = useStorage(StorageKeysDictionary.FAMILY_MEMBER_WIDGET);
  // The mark is stored as a string, so it is compared with 'true'; any other stored value, or
  // none, leaves the card visible. A null hasAvailable counts as not available.
  const isShown = Boolean(sectionData.hasAvailable) && removed !== 'true';

  // Adds the shared context to every event. The fields below the spread win over those of the
  // event table, and a user without orders is reported with an undefined order id.
  const track = (name: FamilyMemberEvent) =>
    trackEvent(name, {
      ...familyMemberTrackerEvents[name],
      widget_position: position,
      user_order_id: user?.orders?.[0]?.id,
      fm_subscriptions_available: sectionData.fmSubscriptionsAvailable,
    });

  // Called before the early return, as hooks must be, and given isShown as its condition so that a
  // hidden card isn't reported as seen.
  useWhen(isShown, () => track(Keys.WidgetProfileBringYourFm));
  useProfileTrace({ trace: ProfileSectionTraces.FAMILY_MEMBERS });

  if (!isShown) return null;

  // Opens the family member page with the plan id, where a null id becomes undefined, and then
  // reports the press.
  function navigateFamilyMember() {
    keycloak.openUrl({
      url_id: 'family_member_home',
      plan_id: user?.planInformation?.id ?? undefined,
      source: 'fm_profile_widget',
    });
    track(Keys.BringYourFmSelected);
  }

  // Tracks two events around one step: the press on the close button, then the view of the sheet
  // once it has been asked to appear.
  function askToRemove() {
    track(Keys.RemoveContentSelected);
    sheet.current?.presentModal();
    track(Keys.PVRemoveContentBottomSheet);
  }

  // Confirming sets the mark, which makes isShown false on the next render and removes the card
  // together with its sheet. Tracking and dismissal still run in this same call. Undo leaves the
  // storage untouched, so the card stays.
  function onClose(confirmed: boolean) {
    if (confirmed) setRemoved('true');
    track(confirmed ? Keys.OkRemoveContentSelected : Keys.UndoRemoveContentSelected);
    sheet.current?.dismissModal();
  }

  // The icon's margin of 10 enlarges the press area, and the box's right margin of -10 cancels it,
  // so the icon still lines up with the card's right edge.
  return (
    <Box mv="small">
      <Divisor position={position} />
      <Box ph="medium" pb="small">
        <Box height="xxxlarge" alignItems="flex-end" justifyContent="center" mr={-10}>
          <PressableOpacity
            testID="close_widget"
            accessibilityLabel={t('profile_widget.close')}
            activeOpacity={DIMENS.activeOpacity}
            onPress={askToRemove}
          >
            <Icon as={icons.Close} size={DIMENS.icons.small} fill={COLORS.midnight} m={10} />
          </PressableOpacity>
        </Box>
        <FamilyMembersCard
          title={t('profile_widget.title')}
          subtitle={t('profile_widget.subtitle')}
          navigateFamilyMember={navigateFamilyMember}
        />
      </Box>
      <CloseConfirmation ref={sheet} onClose={onClose} />
    </Box>
  );
}
