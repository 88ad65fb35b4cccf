/*
 * Shows the sheet that asks for a rating and starts the native review if the member agrees. The
 * config, the focus and the stored date decide whether the sheet is wanted, and `usePrompt` turns
 * that wish into visibility. Opening it stores the day, which starts the waiting period. Whichever
 * way the member leaves, the caller is told, the wish is dropped and an event is sent.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { useWhen } from '@/components/hooks';
import { BackButton } from '@/components/modal-header';
import { LatePicture } from '@/components/pictures';
import { TABS, usePrompt } from '@/components/prompts';
import { ModalBottomSheet, ReviewSheetLayout } from '@/components/sheets';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Button, Icon, Text } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import type { ReviewRequest, StoreReviewFlow } from './context';
import { StoreReviewService } from './service';
import { StoreReviewTracking } from './tracking';

/** Where a visit or a booking is confirmed, and where the member is after closing it. */
const PLACES = ['CheckInSteps', 'ClassSlotDetails', 'PartnerPage', ...TABS] as const;

/**
 * The keys are the result strings of the native request. Any other string falls back to the
 * unknown event in `review`.
 */
const TRACK_RESULT = new Map([
  ['SUCCESS', StoreReviewTracking.trackInAppReviewSuccess],
  ['FAILURE', StoreReviewTracking.trackInAppReviewFailure],
  ['CANCELED', StoreReviewTracking.trackInAppReviewCanceled],
]);

/**
 * Handles its own failures, so the button handler can start it without awaiting it. A rejected
 * request is tracked and reported, and nothing is shown to the member.
 */
async function review(flow: StoreReviewFlow) {
  try {
    const result = await StoreReviewService.requestInAppReview();
    // The fallback picks the function first, and the call with `flow` follows, so one event is
    // sent for each result.
    (TRACK_RESULT.get(result) ?? StoreReviewTracking.trackInAppReviewUnknown)(flow);
  } catch (error) {
    StoreReviewTracking.trackInAppReviewError(flow);
    errorReports.captureMessage(`[StoreReview] - requestInAppReview - ${JSON.stringify(error)}`);
  }
}

function StoreReviewBottomSheet({
  flow,
  onClosePress,
  onPrimaryButtonPress,
  onSecondaryButtonPress,
}: Omit<ReviewRequest, 'timeout'>) {
  const { t } = useTranslation('code_cross');
  const isOn = useConfig('enableInAppReviewFlow');
  // The service's default of 6 applies only to undefined. A config value that becomes NaN is
  // passed on as it is, and then a readable stored date blocks the request.
  const period = Number(useConfig('inAppReviewRequestPeriodInMonths'));
  const isFocused = useIsFocused();
  // The wish is kept apart from the visibility, because wanting the sheet doesn't mean that it can
  // be shown at that moment.
  const [isWanted, setIsWanted] = useState(false);
  const isVisible = usePrompt(isWanted, PLACES);

  // The effect only ever sets the wish, so losing focus doesn't withdraw it. When focus returns
  // after the sheet was closed, the stored date keeps it from being wanted again, given a period
  // of at least one month.
  useEffect(() => {
    if (isFocused && isOn && StoreReviewService.canRequestReview(period)) setIsWanted(true);
  }, [isFocused, isOn, period]);

  useWhen(isVisible, () => {
    StoreReviewTracking.trackModalOpen(flow);
    // Stored when the sheet opens, because a member who puts it off has been asked too.
    StoreReviewService.setLastRequestDate();
  });

  // The wish is dropped before the native request starts, so the sheet is told to close without
  // waiting for the result.
  function handlePrimaryButtonPress() {
    onPrimaryButtonPress?.();
    StoreReviewTracking.trackRatePress(flow);
    setIsWanted(false);
    review(flow);
  }

  // Builds the handler for leaving without a rating. The caller's callback is optional and runs
  // first, then the wish is dropped and the event is sent.
  const leave = (track: (flow: StoreReviewFlow) => void, tell?: () => void) => () => {
    tell?.();
    setIsWanted(false);
    track(flow);
  };
  const handleSecondaryButtonPress = leave(
    StoreReviewTracking.trackNotNowPress,
    onSecondaryButtonPress,
  );
  const handleClosePress = leave(StoreReviewTracking.trackModalClosePress, onClosePress);
  // A dismissal calls the same callback as the close button, so the caller can't tell them apart.
  // Only the tracked event differs.
  const handleDismiss = leave(StoreReviewTracking.trackModalDismiss, onClosePress);

  // The picture's container has a fixed height of 200, so the text below keeps its place whether
  // or not the picture has been drawn.
  return (
    <ModalBottomSheet
      isVisible={isVisible}
      size="large"
      aria-label={t('store_review.modal.title')}
      onClose={handleDismiss}
      enableAccessibilityIndicator={false}
      withoutSafeAreaView={os === 'ios'}
    >
      <ReviewSheetLayout.CloseButtonContainer>
        <BackButton
          accessibilityLabel={t('accessibility.button_primary_label.close_window')}
          accessibilityHint={t('accessibility.back_to_previous_screen_label.key')}
          onPress={handleClosePress}
        >
          <Icon as={icons.Close} size="large" fill="secondary" />
        </BackButton>
      </ReviewSheetLayout.CloseButtonContainer>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <ReviewSheetLayout.Container>
          <InaccessibleContainer style={{ height: 200 }}>
            <LatePicture name="HiFive" width={200} height={200} />
          </InaccessibleContainer>
          <Text.H5 bold textAlign="center" accessibilityRole="header" mb="xxsmall">
            {t('store_review.modal.title')}
          </Text.H5>
          <Text.Body2
            textAlign="center"
            color="text.secondary"
            accessibilityRole="header"
            mb="small"
          >
            {t('store_review.modal.description')}
          </Text.Body2>
          <ReviewSheetLayout.ButtonContainer gap="xxsmall">
            <Button
              full
              accessibilityLabel={t(
                'store_review.modal.accessibility.button_primary_label.rate_our_app',
              )}
              accessibilityHint={t(
                'store_review.modal.accessibility.button_primary_hint.rate_our_app',
              )}
              onPress={handlePrimaryButtonPress}
            >
              {t('store_review.modal.primary_button')}
            </Button>
            <Button.Text
              full
              secondary
              accessibilityLabel={t(
                'store_review.modal.accessibility.button_secondary_label.maybe_later',
              )}
              accessibilityHint={t(
                'store_review.modal.accessibility.button_secondary_hint.maybe_later',
              )}
              onPress={handleSecondaryButtonPress}
            >
              {t('store_review.modal.secondary_button')}
            </Button.Text>
          </ReviewSheetLayout.ButtonContainer>
        </ReviewSheetLayout.Container>
      </ScrollView>
    </ModalBottomSheet>
  );
}

/**
 * This has to stay the default export, because the provider loads the module through `lazy`, which
 * reads `default`.
 */
export default withNivraRebrandV3Theme(StoreReviewBottomSheet);
