/*
 * Turns the scroll offset into what the header needs over large photos: a range for its
 * background, one for its title, and a color for the icons' ground. It also switches the status
 * bar between light and dark text, once on focus and again as the offset passes a threshold.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StatusBar } from 'react-native';
import { interpolateColor, useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mapRange } from '@/components/headers';
import { type LiveValue, useLiveReaction } from '@/platform/live-values';

export const IMAGE_HEIGHT = 310;
const HEADER_HEIGHT = 64;
const SCROLL_HEIGHT = 40;
const BG_SCROLL_HEIGHT = 40;
const ICON_GROUNDS = ['rgba(255, 255, 255, 1)', 'rgba(225, 222, 215, 1)'];

export type Range = readonly [from: number, to: number];

/** The scroll offsets between which the header's background appears, and after it the title. */
function rangesOf(isShown: boolean, topInset: number): [background: Range, title: Range] {
  const none: Range = [0, 0];
  if (!isShown) return [none, none];
  // The offset at which the photo's lower edge meets the header's. With a top inset of 47 it is
  // 310 - (64 + 47) = 199, so the background range is [40, 199] and the title range [239, 279].
  const end = IMAGE_HEIGHT - (HEADER_HEIGHT + topInset);
  return [
    [BG_SCROLL_HEIGHT, end],
    [end + SCROLL_HEIGHT, end + 2 * SCROLL_HEIGHT],
  ];
}

function isPastTop(offset: number) {
  'worklet';
  // Exactly 40 still counts as the top, so the status bar stays light there.
  return offset > BG_SCROLL_HEIGHT;
}

const paintStatusBar = (isOverHeader: boolean) =>
  StatusBar.setBarStyle(isOverHeader ? 'dark-content' : 'light-content', true);

export function useFeaturedGallery(
  showFeaturedGallery: boolean,
  scrollYSharedValue: LiveValue<number>,
) {
  const navigation = useNavigation();
  const [bgInputRange, titleInputRange] = rangesOf(showFeaturedGallery, useSafeAreaInsets().top);

  const iconBgColorSharedValue: LiveValue<string> = useDerivedValue(() =>
    interpolateColor(
      mapRange(scrollYSharedValue.get(), bgInputRange, [0, 1]),
      [0, 1],
      ICON_GROUNDS,
    ),
  );

  // The callback is memoized because useFocusEffect runs its effect again whenever it gets a new
  // function.
  useFocusEffect(
    useCallback(() => {
      if (!showFeaturedGallery) return;
      // One frame later, because the navigation service first sets the route's usual style.
      const frame = requestAnimationFrame(() =>
        paintStatusBar(isPastTop(scrollYSharedValue.get())),
      );
      // Leaving within that one frame cancels the paint, which would otherwise land on the next
      // screen.
      return () => cancelAnimationFrame(frame);
    }, [showFeaturedGallery, scrollYSharedValue]),
  );

  useLiveReaction(showFeaturedGallery ? scrollYSharedValue : undefined, isPastTop, (isPast) => {
    // The status bar belongs to the whole app, so a page lying under another screen must not
    // repaint it.
    if (navigation.isFocused()) paintStatusBar(isPast);
  });

  return { bgInputRange, titleInputRange, iconBgColorSharedValue };
}
