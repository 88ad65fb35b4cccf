/*
 * Takes a yes or no answer about the summary, sends it as a mutation and reports the outcome in
 * one of two snackbars. `send` is the single way in, for both buttons and for the retry action,
 * and ends in `succeed` or `fail`. Success fades the question out and then removes it, while its
 * measured height stays reserved. A failure leaves the question in place and offers to send the
 * same answer again.
 */
import { useRef, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useScreenReader } from '@/components/hooks';
import { Box, Button, type SnackbarHandle, Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import type { AnalyticsParams } from '@/platform/analytics';
import { errorReports } from '@/platform/error-reports';
import { useMutation } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { FeedbackOnReviewsSummaryDocument } from '../documents.generated';
import { FeedbackSnackbar } from './feedback-snackbar';

const FADE_MS = 200;
const TEXTS = 'rating.reviews_summary.feedback';
const SENDING = { backgroundColor: '#1D1D1F', borderColor: '#1D1D1F', opacity: 0.72 };

type Answer = 'yes' | 'no';

interface FeedbackButtonProps {
  kind: 'positive' | 'negative';
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * While an answer is sent, both buttons are locked, but the pressed one isn't passed as disabled,
 * so that it shows its loading look. The other one is disabled.
 */
function FeedbackButton({ kind, isLoading, disabled, onPress }: FeedbackButtonProps) {
  const { t } = useTranslation('partner_page');
  return (
    <Button.Outline
      small
      secondary
      loading={isLoading}
      disabled={disabled && !isLoading}
      color={isLoading ? 'white' : undefined}
      style={isLoading && SENDING}
      accessibilityLabel={t(`accessibility.ratings.feedback.${kind}_button.label`)}
      accessibilityHint={t(`accessibility.ratings.feedback.${kind}_button.hint`)}
      onPress={onPress}
    >
      {t(`${TEXTS}.is_${kind}`)}
    </Button.Outline>
  );
}

interface SummaryFeedbackProps {
  summaryId: string | null;
  track: (event: string, own: AnalyticsParams) => void;
}

/**
 * Asks whether the summary was helpful. After the answer its space stays empty, so that the page
 * doesn't move.
 */
export function SummaryFeedback({ summaryId, track }: SummaryFeedbackProps) {
  const { t } = useTranslation('partner_page');
  const isListening = useScreenReader();
  const [giveFeedback, { loading, data }] = useMutation(FeedbackOnReviewsSummaryDocument);
  // Remembers which button shows the loading state and what the retry action has to send.
  const [answer, setAnswer] = useState<Answer>();
  const [isAsking, setIsAsking] = useState(true);
  // The first layout height that isn't zero is kept. With layouts of 0, 48 and 0 it stays
  // undefined, becomes 48 and remains 48, also after the question has been removed.
  const [height, setHeight] = useState<number>();
  const thanks = useRef<SnackbarHandle>(null);
  const apology = useRef<SnackbarHandle>(null);
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The question stays mounted until the fade has finished; removing it at once would leave
  // nothing to fade.
  function succeed() {
    opacity.set(
      withTiming(0, { duration: FADE_MS }, () => {
        'worklet';
        // The animation callback runs on the UI thread, where React state can't be set, so the
        // call is handed to the React Native thread.
        scheduleOnRN(setIsAsking, false);
      }),
    );
    // With no answer left, the retry action of the other snackbar does nothing.
    setAnswer(undefined);
    thanks.current?.open();
    if (isListening) accessibility.announce(t(`${TEXTS}.success`));
  }

  function fail(error: unknown) {
    errorReports.captureException(error);
    apology.current?.open();
    // The snackbar's text is also announced, but only while a screen reader is on.
    if (isListening) accessibility.announce(t(`${TEXTS}.error.message`));
  }

  // The press is tracked before anything is sent, so the event doesn't depend on the outcome. An
  // apology from an earlier try is closed first, and the answer is stored before the request so
  // that the right button shows it is loading.
  async function send(event: string, given: Answer) {
    track(event, { feedback_value: given });
    apology.current?.close();
    setAnswer(given);
    // Without an id the press is still tracked, but there is nothing to send the answer for, so
    // neither snackbar opens.
    if (!summaryId) return;
    const input = { summaryId, isPositive: given === 'yes' };
    const { error } = await giveFeedback({ variables: { input } });
    if (error) fail(error);
    else succeed();
  }

  // The data of a successful answer keeps the buttons locked during the fade, when `loading` is
  // already false. This prevents a second answer in those 200 ms.
  const isLocked = loading || Boolean(data);
  return (
    <Box>
      <Box
        height={height}
        // A covered page has no height in a browser.
        onLayout={({ nativeEvent }) =>
          setHeight((first) => first ?? (nativeEvent.layout.height || undefined))
        }
        testID="ReviewsSummaryFeedback"
      >
        {isAsking && (
          <Animated.View style={fade}>
            <Box flexDirection="row" alignItems="center" gap="xsmall">
              <Text.Body2 flex={1}>{t(`${TEXTS}.question`)}</Text.Body2>
              <FeedbackButton
                kind="positive"
                isLoading={loading && answer === 'yes'}
                disabled={isLocked}
                onPress={() => send('partner_ratings_summary_input_click', 'yes')}
              />
              <FeedbackButton
                kind="negative"
                isLoading={loading && answer === 'no'}
                disabled={isLocked}
                onPress={() => send('partner_ratings_summary_input_click', 'no')}
              />
            </Box>
          </Animated.View>
        )}
      </Box>
      <FeedbackSnackbar
        ref={thanks}
        variant="success"
        message={t(`${TEXTS}.success`)}
        position="absolute"
        left={-12}
        right={-12}
        bottom={-12}
      />
      <FeedbackSnackbar
        ref={apology}
        variant="attention"
        message={t(`${TEXTS}.error.message`)}
        actionLabel={t(`${TEXTS}.error.retry`)}
        onAction={() => answer && send('partner_ratings_summary_retry_click', answer)}
        mt="small"
        mh={-12}
        mb={-12}
      />
    </Box>
  );
}
