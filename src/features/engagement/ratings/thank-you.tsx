/*
 * Shows the closing message of a rating, which fades in, and the lilac ellipse for the top of the
 * sheet. When the message mounts, it sends its page view and hands the ref from `useStepTitle` to
 * the heading, so that focus moves there. The ellipse shares no state with it and takes its size
 * from the window width and the sheet height.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { InaccessibleContainer } from '@/components/accessibility';
import { LatePicture } from '@/components/pictures';
import { getHeight } from '@/components/sheets';
import { Box, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useRatingPageView } from './tracking';
import { useStepTitle } from './use-step-title';

export const LILAC = '#EAE0FF';
const FADE_TIME = 1200;
/**
 * Computed once, when the module loads. The ellipse follows a later change of the window width,
 * but not of this height.
 */
const modalHeight = getHeight('large');

/**
 * A large ellipse of which only the lower edge shows. It continues the coloured area at the top of
 * the sheet.
 */
export function Ellipse() {
  const { width } = useWindowDimensions();
  // The offset leaves 30% of the height below the parent's top edge: with a height of 600 the box
  // runs from -420 to 180.
  return (
    <Box
      position="absolute"
      alignSelf="center"
      top={-0.7 * modalHeight}
      width={width}
      height={modalHeight}
      bRadius={modalHeight / 2}
      bg={LILAC}
      style={styles.stretched}
    />
  );
}

export function ThankYou({ userName }: { userName: string }) {
  const { t } = useTranslation('ratings');
  const title = useStepTitle();
  useRatingPageView('PV_rate_partner_success');

  return (
    <Animated.View entering={FadeIn.duration(FADE_TIME)} style={styles.view}>
      <InaccessibleContainer style={styles.picture}>
        <LatePicture name="HiFive" width={220} height={220} />
      </InaccessibleContainer>
      <Box gap="xxsmall" ph="xlarge" accessibilityLiveRegion="polite">
        <Text.H4 ref={title} bold color="secondary" textAlign="center" accessibilityRole="header">
          {t('bottomsheet.feedback.title', { name: userName })}
        </Text.H4>
        <Text.Body1 color="text.secondary" textAlign="center">
          {t('bottomsheet.feedback.description')}
        </Text.Body1>
      </Box>
    </Animated.View>
  );
}

/**
 * The scaling happens after layout, so a box of 400 is drawn 800 wide around its centre and its
 * round ends fall outside the window.
 */
const styles = StyleSheet.create({
  stretched: { transform: [{ scaleX: 2 }] },
  view: { alignItems: 'center', gap: 24 },
  picture: { height: 220, marginTop: -24 },
});
