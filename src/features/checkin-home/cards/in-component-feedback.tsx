/*
 * Draws a card with an icon, a title, a message and an optional button where a section has nothing
 * to show. `failureTexts` chooses the words by the kind of error, and `ErrorFeedback` combines
 * both for the spotlight. That component has two ways to ask again: the button calls `refetch`,
 * and `refresh` is handed to a hook that is switched on for connection errors.
 */
import { useWhileOffline } from '@/components/hooks';
import { type ServerText, TranslationText } from '@/components/texts';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { useTranslation } from '@/shell/i18n';
import { ownText } from '../texts';
import { FakeLoadingButton } from './fake-loading-button';

interface InComponentFeedbackProps {
  title: ServerText;
  message: ServerText;
  icon?: IconDrawing;
  /**
   * Without it the card has only its texts. While `isLoading` is true, a loading button that can't
   * be pressed takes its place.
   */
  button?: { buttonText: ServerText; onPress: () => void; isLoading?: boolean };
  /**
   * Belongs to the button, not to the card as a whole.
   */
  accessibilityHint?: string;
  buttonAccessibilityLabel?: string;
  messageAccessibilityLabel?: string;
}

/** A message in place of one section that has nothing to show. */
export function InComponentFeedback(props: InComponentFeedbackProps) {
  const { title, message, icon, button } = props;
  return (
    <Box mh="medium" p="medium" alignItems="center" bg="white" bRadius="regular" elevation="medium">
      <Box testID="list-feedback-icon" p="xsmall" bg="light" bRadius="circle">
        <Icon as={icon ?? icons.AlertCircle} size="large" fill="elements.selectionAndIcons" />
      </Box>
      <TranslationText
        label={title}
        bold
        mt="xsmall"
        textAlign="center"
        accessibilityRole="header"
      />
      <TranslationText
        as={Text.Body2}
        label={message}
        mt="xxxsmall"
        color="text.secondary"
        textAlign="center"
        accessibilityLabel={props.messageAccessibilityLabel}
      />
      {button && (
        <Box mt="small">
          {button.isLoading ? (
            <FakeLoadingButton full={false} />
          ) : (
            <TranslationText
              as={Button}
              small
              label={button.buttonText}
              accessibilityLabel={props.buttonAccessibilityLabel}
              accessibilityHint={props.accessibilityHint}
              onPress={button.onPress}
            />
          )}
        </Box>
      )}
    </Box>
  );
}

/** The texts for a failed section: its own, or those for a lost connection. */
export function failureTexts(error: unknown, section: 'spotlight' | 'walkin') {
  // The section matters only for general errors: 'walkin' gives
  // `walkin.feedback.general_error.title`, while a lost connection or a timeout gives
  // `feedback.network_error.title` for either section.
  const text = (key: string) =>
    isNetworkErrorOrTimeout(error)
      ? ownText(`feedback.network_error.${key}`, 'code_cross')
      : ownText(`${section}.feedback.general_error.${key}`);
  return { title: text('title'), message: text('message') };
}

interface ErrorFeedbackProps {
  error: unknown;
  refetch: () => void;
  /** Asks again while the card stays. */
  refresh: () => unknown;
  /**
   * Swaps the button for the loading one. The texts stay, so the card keeps its place during a
   * retry.
   */
  isLoading: boolean;
}

export function ErrorFeedback({ error, refetch, refresh, isLoading }: ErrorFeedbackProps) {
  const { t } = useTranslation('attendance');
  // Called on every render, as a hook must be. The first argument tells it whether the error is
  // one of connection.
  useWhileOffline(isNetworkErrorOrTimeout(error), { refresh });
  const buttonText = ownText('spotlight.feedback.general_error.primary_action.label');
  // The longer spoken message is for general errors. For a lost connection no label of its own is
  // passed to the message.
  const spoken = isNetworkErrorOrTimeout(error)
    ? undefined
    : t('accessibility.spotlight.error_feedback.message');
  // `failureTexts` returns exactly the `title` and `message` props, so its result can be spread
  // into the card.
  return (
    <Box pb="xlarge">
      <InComponentFeedback
        icon={icons.AlertTriangle}
        {...failureTexts(error, 'spotlight')}
        button={{ buttonText, onPress: refetch, isLoading }}
        buttonAccessibilityLabel={t('accessibility.spotlight.error_feedback.button')}
        messageAccessibilityLabel={spoken}
      />
    </Box>
  );
}
