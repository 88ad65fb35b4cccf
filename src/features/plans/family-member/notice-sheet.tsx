/*
 * Draws the invitation as a sheet that slides up over a dimmed screen. The container starts below
 * the frame, `onLayout` measures its content, and the effect then moves it up by that height; the
 * overlay fades with the same shared offset. Every way out goes through `leave`, which reports the
 * choice, slides the sheet down and calls `onSlidAway` at the end. The sheet doesn't remove
 * itself: the parent has to stop rendering it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { LatePicture } from '@/components/pictures';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Text, useNivra } from '@/design-system/kit';
import { Modal } from '@/platform/modal';
import { Pressable } from '@/platform/press-guard';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { JOURNEYS } from './journeys';
import { type Journey, JourneyValues } from './values';

const SLIDE = { duration: 500 };
/** The height of the texts and buttons. On a short screen the picture is left out. */
const TEXTS_HEIGHT = 400;

/**
 * The directive is required, because the callback of `useAnimatedStyle` calls this on the UI
 * thread.
 */
function getContainerAnimatedStyle(offset: number) {
  'worklet';
  return { transform: [{ translateY: offset }] };
}

/**
 * The opacity follows the slide: with a height of 600, an offset of -600 gives 0.48, -300 gives
 * 0.24 and 0 gives 0. Clamping holds it within that range. Before the first layout the height is
 * 0, which leaves no range to interpolate over, so the overlay stays clear.
 */
function getOverlayAnimatedStyle(offset: number, contentHeight: number) {
  'worklet';
  return {
    opacity: contentHeight ? interpolate(offset, [-contentHeight, 0], [0.48, 0], 'clamp') : 0,
  };
}

interface HeaderProps {
  journey: Journey;
  closeButtonAriaLabel: string;
  onCloseIconPress(): void;
}

function Header({ journey, closeButtonAriaLabel, onCloseIconPress }: HeaderProps) {
  // The picture takes what the texts leave, between 120 and 248: a window height of 800 gives 248,
  // 600 gives 200 and 500 gives 120.
  const size = Math.max(120, Math.min(248, useWindowDimensions().height - TEXTS_HEIGHT));
  const isFirstPurchase = journey === JourneyValues.FAMILY_MEMBER;
  return (
    <Box mb="small">
      <Box bg={isFirstPurchase ? 'feedback.informative.light' : 'successNew'} style={styles.oval} />
      <Box alignSelf="flex-end">
        <Button.Icon
          small
          secondary
          icon={icons.Close}
          accessibilityLabel={closeButtonAriaLabel}
          onPress={onCloseIconPress}
        />
      </Box>
      <Box testID="Header_Illustration" alignSelf="center" width={size} height={size}>
        <LatePicture name={isFirstPurchase ? 'Community' : 'Tennis'} width={size} height={size} />
      </Box>
    </Box>
  );
}

interface NoticeSheetProps {
  journey: Journey;
  /** The experiment's variation of the texts. */
  variation: string | null;
  /**
   * Called before the sheet slides down, as is `onDismiss`; only `onSlidAway` waits for the
   * animation.
   */
  onAccept(): void;
  onDismiss(): void;
  /**
   * Called at the end of the closing animation. `isGone` is false if another animation has replaced
   * it.
   */
  onSlidAway(isGone: boolean): void;
}

function NoticeSheet({ journey, variation, onAccept, onDismiss, onSlidAway }: NoticeSheetProps) {
  const { t } = useTranslation('family_member');
  const { colors, radii } = useNivra();
  const firstName = useUser().user?.firstName;
  const { bottom } = useSafeAreaInsets();
  const [contentHeight, setContentHeight] = useState(0);
  // Stays 0 until the content is measured, so the sheet doesn't rise by the inset alone. A height
  // of 560 with an inset of 34 gives 594.
  const rise = contentHeight && contentHeight + bottom;
  // 0 is out of sight, `-rise` fully open.
  const offset = useSharedValue(0);
  const slide = useAnimatedStyle(() => getContainerAnimatedStyle(offset.get()));
  const fade = useAnimatedStyle(() => getOverlayAnimatedStyle(offset.get(), rise));

  // A new height, such as after a rotation, moves the sheet again. If that happens while it
  // closes, it replaces the closing animation, which then ends unfinished.
  useEffect(() => {
    if (rise) offset.set(withTiming(-rise, SLIDE));
  }, [offset, rise]);

  function leave(tell: () => void) {
    tell();
    // The callback runs on the UI thread, so it must be a worklet and has to hand the call to
    // `onSlidAway` back to the React Native thread.
    offset.set(
      withTiming(0, SLIDE, (finished) => {
        'worklet';
        scheduleOnRN(onSlidAway, finished === true);
      }),
    );
  }
  // Serves the close icon, the overlay and the system's request to close, such as Android's back
  // button.
  const dismiss = () => leave(onDismiss);

  const keys = JOURNEYS[journey];
  // Gives null without a variation, so that `??` falls back to the journey's own text. A variation
  // `x` reads `notification_after_purchase_x.title` for the title.
  const varied = (part: string) =>
    variation && t(`notification_after_purchase_${variation}.${part}`);
  const title = varied('title') ?? t(keys.title, { firstName });
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title}
      onRequestClose={dismiss}
    >
      <View style={styles.frame}>
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.secondary }, fade]}
        >
          <Pressable
            aria-hidden
            accessible={false}
            tabIndex={-1}
            testID="AddFamilyMemberNotification_Modal_Overlay"
            style={StyleSheet.absoluteFill}
            onPress={dismiss}
          />
        </Animated.View>
        <Animated.View
          style={[
            styles.container,
            { backgroundColor: colors.white, borderRadius: radii.regular },
            slide,
          ]}
        >
          <Box
            testID="AddFamilyMemberNotification_Content"
            p="medium"
            onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          >
            <Header
              journey={journey}
              closeButtonAriaLabel={t(keys.closeButtonAriaLabel)}
              onCloseIconPress={dismiss}
            />
            <Box mb="xlarge">
              <Text.H5 bold textAlign="center" accessibilityRole="header" mb="small">
                {title}
              </Text.H5>
              <Text.Body1 color="text.secondary" textAlign="center">
                {varied('description') ?? t(keys.description)}
              </Text.Body1>
            </Box>
            <Button full numberOfLines={1} onPress={() => leave(onAccept)}>
              {varied('button') ?? t('trigger.action_button')}
            </Button>
          </Box>
        </Animated.View>
      </View>
    </Modal>
  );
}

/**
 * Must stay the default export, because the dynamic import reads `default`.
 */
export default withNivraRebrandV3Theme(NoticeSheet);

/**
 * `container` is as tall as the frame and begins at its lower edge. It is therefore hidden at
 * offset 0 and, once raised, still reaches the bottom, so the inset below the content is filled
 * too.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  container: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: '100%',
    overflow: 'hidden',
  },
  oval: {
    position: 'absolute',
    top: '-70%',
    alignSelf: 'center',
    width: '70%',
    height: '92%',
    borderRadius: 999,
    transform: [{ scaleX: 4 }, { scaleY: 2 }],
  },
});
