/*
 * Shows the actions under a confirmed ticket: joining a live class and sharing the check-in as an
 * Instagram story. Each appears only if the walk-in record has a label for it, and the live class
 * needs an address too. Sharing takes a picture of the hidden `ShareCard` through a ref and hands
 * it to `shareStoryInstagram`.
 */
import { useRef } from 'react';
import { openExternalUrl } from '@/components/links';
import { icons } from '@/design-system/assets';
import { Box, Button } from '@/design-system/kit';
import { isRefused } from '@/platform/links';
import { os } from '@/platform/os';
import type { PictureAreaHandle } from '@/platform/view-picture';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { logger, trackEvent } from '@/shell/reporting';
import { wordsOf } from '../core/server-records';
import { type CheckInWalkIn, useCheckIn, useTicketNames } from '../state/context';
import { SCREEN_BY_STATE, useTrackOnScreen } from '../tracking';
import { ShareCard } from './share-card';
import { shareStoryInstagram } from './share-story';
import { STORY_BACKGROUND } from './story-background';

async function joinLiveClass(url: string) {
  try {
    // The fallback in the catch depends on a failed opening being thrown.
    await openExternalUrl(url, { shouldThrow: true });
  } catch {
    // Addresses that were refused as unsafe must not open inside the app either.
    if (isRefused(url)) return;
    // Opened as a modal for its close button, because the partner's page has none.
    NavigationService.navigate({ name: 'Webview', params: { url, transition: 'modal' } });
  }
  // Reached after the outside opening and after the fallback to the web view, but not for a
  // refused address.
  trackEvent('live_stream_joined');
}

function JoinLiveClassButton({
  label,
  url,
}: Partial<NonNullable<CheckInWalkIn['joinLiveClassButton']>>) {
  const { t } = useTranslation(['walkin', 'booking'], { nsMode: 'fallback' });
  // The props are partial because the caller spreads a record that may be undefined, which leaves
  // both of them unset.
  if (!label || !url) return null;
  return (
    <Button
      full
      testID="join-live-class"
      accessibilityHint={t(
        'accessibility.booking_complete.join_live_class_button.accessibility_hint.key',
      )}
      onPress={() => joinLiveClass(url)}
    >
      {wordsOf(t, label)}
    </Button>
  );
}

function ShareWithFriends({ share, transaction }: CheckInWalkIn) {
  const { t } = useTranslation(['walkin', 'attendance'], { nsMode: 'fallback' });
  const { attemptID } = useCheckIn();
  const { partnerName } = useTicketNames();
  const track = useTrackOnScreen();
  const card = useRef<PictureAreaHandle>(null);

  // The order is fixed: the card has to become a picture before there is a sticker to share.
  // Without an attempt ID the selection isn't tracked, but sharing goes on.
  function handleShareWithFriendsPress() {
    if (attemptID) track('checkin_share_selected', SCREEN_BY_STATE.CONFIRMED);
    // The second handler covers only a failed capture. `shareStoryInstagram` deals with its own
    // failures, so they don't end up in this warning.
    card.current?.toBase64().then(
      (sticker) => shareStoryInstagram(sticker, STORY_BACKGROUND, 'checkin'),
      (error) => logger.warning('The share card could not be captured', error),
    );
  }

  // The card is mounted even when there is no label, while the link that uses it is left out.
  return (
    <Box alignItems="center">
      <ShareCard ref={card} validatedAt={transaction.validatedAt} />
      {share?.label && (
        <Button.Link
          small
          secondary
          icon={os === 'ios' ? icons.ShareIos : icons.ShareAndroid}
          testID="check-in-share"
          accessibilityLabel={t('checkin_success.accessibility.share_button')}
          accessibilityHint={t('checkin_success.accessibility.share_button_hint', {
            company: partnerName,
          })}
          onPress={handleShareWithFriendsPress}
        >
          {wordsOf(t, share.label)}
        </Button.Link>
      )}
    </Box>
  );
}

export function ConfirmedButtons({ checkInWalkIn }: { checkInWalkIn: CheckInWalkIn }) {
  return (
    <Box gap="small" pb="xxsmall">
      <JoinLiveClassButton {...checkInWalkIn.joinLiveClassButton} />
      <ShareWithFriends {...checkInWalkIn} />
    </Box>
  );
}
