/*
 * Draws the header of the search screen and animates it. The hook owns two shared values, and the
 * header turns them into the field's left edge and the back button's opacity. The screen calls the
 * hook, passes its motion to the header, and starts narrowing after opening and widening before
 * leaving. The values change without a React render.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useNeedsLeaveButton } from '../../screen/leave-button';

const SIDE = 20;
const BACK_BUTTON = 40;
/**
 * The button's 40 plus a gap of 12 gives 52. With the side of 20, the narrowed field starts at 72,
 * and without a button it rests at 20.
 */
const BACK_BUTTON_ROOM = BACK_BUTTON + 12;

interface HeaderMotion {
  /** The field's left margin, which leaves room for the back button. */
  inset: SharedValue<number>;
  /**
   * Runs from 0 for hidden to 1 for fully visible.
   */
  backOpacity: SharedValue<number>;
}

/**
 * The animation of the search field. It starts and ends at the position of Explore's own field, so
 * that the two look like one.
 */
export function useSearchHeaderAnimation() {
  const hasButton = useNeedsLeaveButton();
  // If Explore shows its own back button, the field already rests at the narrow position.
  // Narrowing then goes from 52 to 52 and nothing seems to move.
  const restingInset = hasButton ? BACK_BUTTON_ROOM : 0;
  const inset = useSharedValue(restingInset);
  const backOpacity = useSharedValue(hasButton ? 1 : 0);
  return {
    motion: { inset, backOpacity },
    narrow() {
      inset.set(withTiming(BACK_BUTTON_ROOM));
      backOpacity.set(withTiming(1));
    },
    // Navigation has to wait for this callback, or the screen would close before the field is back
    // in its place.
    widen(onFinished: () => void) {
      inset.set(
        withTiming(restingInset, undefined, (isFinished) => {
          'worklet';
          // The callback runs on the UI thread, so the JavaScript function has to be scheduled on
          // its own thread. An animation that was replaced by a newer one reports false. Pressing
          // back twice therefore leaves once, at the end of the second animation.
          if (isFinished) scheduleOnRN(onFinished);
        }),
      );
    },
  };
}

interface SearchHeaderProps {
  motion: HeaderMotion;
  onGoBack: () => void;
  children: ReactNode;
}

export function SearchHeader({
  motion: { inset, backOpacity },
  onGoBack,
  children,
}: SearchHeaderProps) {
  const { t } = useTranslation('explore_ux');
  // The field is positioned absolutely with a fixed right edge, so moving its left edge changes
  // its width rather than shifting it.
  const field = useAnimatedStyle(() => ({ left: SIDE + inset.get() }));
  const fade = useAnimatedStyle(() => ({ opacity: backOpacity.get() }));
  return (
    <Box height={48} mt="small" ph={SIDE} flexDirection="row" alignItems="center">
      <PressableOpacity
        accessibilityLabel={t('accessibility.back_button')}
        style={styles.back}
        onPress={onGoBack}
      >
        <Animated.View style={fade}>
          <Box
            width={BACK_BUTTON}
            height={BACK_BUTTON}
            bRadius="circle"
            bg="light"
            alignItems="center"
            justifyContent="center"
          >
            <Icon as={icons.ArrowLeft} size="large" fill="secondary" />
          </Box>
        </Animated.View>
      </PressableOpacity>
      <Animated.View style={[styles.field, field]}>{children}</Animated.View>
    </Box>
  );
}

const styles = StyleSheet.create({
  back: { padding: 2, marginLeft: -2, borderRadius: BACK_BUTTON },
  field: { position: 'absolute', top: 0, right: SIDE },
});
