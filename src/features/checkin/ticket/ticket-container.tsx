/*
 * Puts the whole ticket together: an optional title, the card with the partner and the code, the
 * waiting area and, once confirmed, the code behind a button. The check-in state chooses between
 * these parts, and `useLiveTicket` supplies the changing code, the connection status and the
 * handler for the end of the countdown. The container also reports page views and ends the
 * performance traces when the ticket is on screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Box, Button, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store/use-config';
import { wordsOf } from '../core/server-records';
import { codeOf, useCheckIn, useTicketNames } from '../state/context';
import { useLiveTicket } from '../state/use-live-ticket';
import { useCheckinTraces } from '../traces';
import { usePageViews, useTrackOnScreen } from '../tracking';
import { IntegrationCodeContainer, PendingCode } from './code-areas';
import { MoreInfo, PartnerInfo, type ProductFacts } from './partner-info';
import { SecondaryContainer } from './waiting-stub';

/** The title until there is a check-in; then its own title shows in the screen's header. */
function Header() {
  // With no check-in yet, REQUEST has its own title and explanation, and any other state, such as
  // LOADING, takes the pending title.
  const { t } = useTranslation('walkin');
  const { state, checkInWalkIn } = useCheckIn().screenState;
  if (checkInWalkIn) return null;
  const isRequest = state === 'REQUEST';
  return (
    <Box mb="large" gap="xxsmall">
      <Text.Display3 bold accessibilityRole="header">
        {t(
          isRequest
            ? 'checkin_validation.request.header'
            : 'checkin_validation.pending.smart_checkin.header',
        )}
      </Text.Display3>
      {isRequest && (
        <Text.Body2 color="text.secondary">
          {t('checkin_validation.request.explanation')}
        </Text.Body2>
      )}
    </Box>
  );
}

/**
 * Offers to cancel as long as the check-in isn't confirmed and the server has sent a modal for it.
 * The button's words come from the server too.
 */
function CardButton() {
  const { t } = useTranslation(['attendance', 'walkin'], { nsMode: 'fallback' });
  const { screenState, showCancellationModal } = useCheckIn();
  const { partnerName } = useTicketNames();
  const track = useTrackOnScreen();
  const cancellation = screenState.checkInWalkIn?.cancellation;
  if (screenState.state === 'CONFIRMED' || !cancellation?.modal) return null;

  // Nothing is cancelled here: the press is tracked and the modal takes over, where the choice is
  // made.
  function onCancelButtonPress() {
    track('cancel_checkin', 'checkin_pending');
    showCancellationModal();
  }

  return (
    <Button.Link
      small
      secondary
      testID="check-in-cancel"
      accessibilityLabel={t('checkin_pending.accessibility.cancel_button', {
        company: partnerName,
      })}
      accessibilityHint={t('checkin_pending.accessibility.cancel_button_hint')}
      onPress={onCancelButtonPress}
    >
      {wordsOf(t, cancellation.button)}
    </Button.Link>
  );
}

/** The ticket. While `loading` it draws nothing, but already follows the check-in. */
export function CheckInTicketContainer({ loading, ...facts }: ProductFacts & { loading: boolean }) {
  const { t } = useTranslation('attendance');
  const { state, checkInWalkIn } = useCheckIn().screenState;
  const { lastCustomCode, isOffline, onCountdownExpire } = useLiveTicket();
  const { stopTraces } = useCheckinTraces();
  const hasHeader = useConfig('enableNewProductRestrictionsFeatures');
  // Kept here and not in the code area, because `MoreInfo` in the card makes room while the code
  // is open.
  const [isCodeVisible, setCodeVisible] = useState(false);
  usePageViews();

  // An effect of `state` and not of the layout, which may stay the same when the state changes.
  const followState = useEffectEvent(() => {
    // Complements `onLayout`, which ends the traces when the card first appears. If PENDING turns
    // to CONFIRMED and the card keeps its size, there is no new layout and this call ends them.
    // While loading there is no card on screen, so nothing may end yet.
    if (!loading && checkInWalkIn) stopTraces();
    if (state === 'CONFIRMED')
      accessibility.announce(t('accessibility.checkin_state_not_complete'));
  });
  // Runs on mount and on a change of `state` alone. If loading ends later with the same state, the
  // card's first layout ends the traces.
  useEffect(() => followState(), [state]);

  // Must stay below all hooks: they have to run in the same order in every render, and the live
  // ticket and page views start while loading.
  if (loading) return null;
  const integrationCode = codeOf(checkInWalkIn);
  // Undefined without an integration code, which leaves out both code areas below.
  const code = integrationCode && { integrationCode, customCode: lastCustomCode };

  // The code has one place at a time: inside the card until the check-in is confirmed, then in a
  // stub of its own. The waiting area between them decides for itself whether to show.
  return (
    <>
      {hasHeader && <Header />}
      <Box
        testID="check-in-ticket"
        bg="white"
        bRadius="regular"
        elevation="medium"
        p="medium"
        gap="medium"
        onLayout={stopTraces}
      >
        <PartnerInfo {...facts}>
          <CardButton />
        </PartnerInfo>
        {state !== 'CONFIRMED' && code && <PendingCode {...code} />}
        {state === 'CONFIRMED' && !isCodeVisible && (
          <MoreInfo extraInfo={checkInWalkIn?.extraInfo} />
        )}
      </Box>
      <SecondaryContainer isOffline={isOffline} onCountdownExpire={onCountdownExpire} />
      {state === 'CONFIRMED' && code && (
        <IntegrationCodeContainer
          {...code}
          isVisible={isCodeVisible}
          onCodeVisibilityChange={setCodeVisible}
        />
      )}
    </>
  );
}
