/*
 * Draws a full page in the colour of its `type`: a header with optional back and close controls,
 * then a picture, the texts and up to two buttons that slide up together. `type` picks the
 * background and picture from a small table, with the neutral look for whatever the table lacks.
 * The page holds no state and handles no navigation; presses go straight to the caller's handlers.
 * Its one effect sends the tracking event.
 */
import { useEffect } from 'react';
import { SlideUpAnimation } from '@/components/animations';
import { LatePicture, type PictureName } from '@/components/pictures';
import { SafeAreaView, withNivraRebrand } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, type Color, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { trackEvent as sendEvent } from '@/shell/reporting';

interface Look {
  background: Color;
  picture: PictureName;
}

/**
 * Has a name of its own because it is both an entry of the table and the fallback for unknown
 * types.
 */
const neutral: Look = { background: 'neutral', picture: 'Hiking' };

const StyleTypeConfig: Partial<Record<string, Look>> = {
  success: { background: 'success', picture: 'Girl' },
  attention: { background: 'attention', picture: 'Shoe' },
  neutral,
};

interface FeedbackProps {
  /** "success", "attention" or "neutral". */
  type: string;
  title: string;
  description: string;
  /**
   * Decides whether the button is drawn: without a text there is none, even if `onButtonPress` is
   * given. `linkText` works the same way for the second button.
   */
  buttonText?: string;
  onButtonPress?: () => void;
  linkText?: string;
  onLinkPress?: () => void;
  onBackPressed?: (() => void) | null;
  onClose?: () => void;
  testID?: string;
  trackEvent?: { name: string; params?: Record<string, unknown> } | null;
}

/**
 * The empty box stands in for a missing back control, because `space-between` would otherwise move
 * the close control to the left edge. The minimum height keeps the row's space when neither is
 * given.
 */
function Header({ onBackPressed, onClose }: Pick<FeedbackProps, 'onBackPressed' | 'onClose'>) {
  const { t } = useTranslation('code_cross');
  return (
    <Box flexDirection="row" justifyContent="space-between" minHeight="xxlarge">
      {onBackPressed ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('accessibility.back_to_previous_screen_label.key')}
          hitSlop={8}
          onPress={onBackPressed}
        >
          <Box p="xxxsmall">
            <Icon as={icons.ChevronLeft} testID="goBack" fill="primary" size="large" />
          </Box>
        </Pressable>
      ) : (
        <Box />
      )}
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('accessibility.button_primary_label.close_window')}
          hitSlop={8}
          onPress={onClose}
        >
          <Box p="xxxsmall">
            <Icon as={icons.Close} fill="primary" size="large" />
          </Box>
        </Pressable>
      )}
    </Box>
  );
}

function IllustratedFeedback({
  type,
  title,
  description,
  buttonText = '',
  onButtonPress,
  linkText = '',
  onLinkPress,
  onBackPressed,
  onClose,
  testID = 'Feedback',
  trackEvent,
}: FeedbackProps) {
  // `type` can be any string, so the table is asked for its own keys only: "toString" would
  // otherwise find a function inherited from `Object.prototype`. "informative", for example, has
  // no entry and gets the neutral background with "Hiking".
  const { background, picture } =
    (Object.hasOwn(StyleTypeConfig, type) && StyleTypeConfig[type]) || neutral;

  // Runs again when the caller passes another object, even one with the same fields, so an object
  // built inline during render would send the event after each of those renders.
  useEffect(() => {
    if (trackEvent) sendEvent(trackEvent.name, trackEvent.params);
  }, [trackEvent]);

  // The background is set on the safe area as well as on the box, so that the inset at the top has
  // the page's colour. The picture may shrink below its 312 points, which leaves room for long
  // texts on small screens.
  return (
    <SafeAreaView insets={{ top: true }} backgroundColor={background}>
      <Box
        flex={1}
        bg={background}
        pt="medium"
        ph="medium"
        pb="xxlarge"
        testID={`${testID}Container`}
      >
        <Header onBackPressed={onBackPressed} onClose={onClose} />
        <SlideUpAnimation style={{ flex: 1, justifyContent: 'flex-end' }}>
          <Box aria-hidden testID={`${testID}Image`} flexShrink={1} height={312} mb="xxlarge">
            <LatePicture name={picture} width="100%" height="100%" />
          </Box>
          <Text.H4 bold accessibilityRole="header" mv="xxsmall" testID={`${testID}FeedbackTitle`}>
            {title}
          </Text.H4>
          <Text mv="xxsmall" testID={`${testID}Description`}>
            {description}
          </Text>
          {buttonText ? (
            <Button
              secondary
              full
              mt="xlarge"
              mb="large"
              testID={`${testID}Button`}
              onPress={onButtonPress}
            >
              {buttonText}
            </Button>
          ) : null}
          {linkText ? (
            <Button.Text secondary full testID={`${testID}ButtonLink`} onPress={onLinkPress}>
              {linkText}
            </Button.Text>
          ) : null}
        </SlideUpAnimation>
      </Box>
    </SafeAreaView>
  );
}

/** A page of its own colour with a drawing, for good news and friendly refusals. */
export const Feedback = withNivraRebrand(IllustratedFeedback);
