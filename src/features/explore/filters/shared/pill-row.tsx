/*
 * Provides the look and movement of a filter row: the scrolling bar, its pills and the round clear
 * button. What a pill means and what a press does is left to the caller. Pills fade in and out,
 * and the others slide to their new places.
 */
import type { ComponentProps, ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { icons } from '@/design-system/assets';
import { Box, Chips, Icon } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';

/** The icon of filters that open a sheet. */
export const OPENS_SHEET = [icons.ChevronDown];

/**
 * The caller's properties come last, so a passed `style` would replace the row's own. Taps on
 * pills work while the keyboard is open, because handled taps don't just dismiss it.
 */
export function PillRow(props: ScrollViewProps & { ref: Ref<ScrollView> }) {
  return (
    <ScrollView
      horizontal
      testID="filter-bar"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.row}
      contentContainerStyle={styles.content}
      {...props}
    />
  );
}

/**
 * The chip's properties without its children, since the pills here set their text themselves.
 */
export type PillProps = Omit<ComponentProps<typeof Chips>, 'children'>;

interface FadingPillProps extends PillProps {
  title: string;
  fadeDuration: number;
  children?: ReactNode;
}

/**
 * The children, such as a sheet, sit beside the chip and not inside it, so they aren't part of its
 * button. `fadeDuration` is in milliseconds and applies to both fades.
 */
export function FadingPill({ title, fadeDuration, children, ...chip }: FadingPillProps) {
  return (
    <Animated.View
      entering={FadeIn.duration(fadeDuration)}
      exiting={FadeOut.duration(fadeDuration)}
      layout={LinearTransition}
      style={styles.pill}
    >
      <Chips accessibilityRole="button" {...chip}>
        {title}
      </Chips>
      {children}
    </Animated.View>
  );
}

/**
 * The circle is 32 wide; with 6 of padding on each side the touch area is 44, and its radius of 22
 * is half of that. The icon has no text, so `label` is what screen readers say.
 */
export function RoundClearButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable
      testID="filter-bar-clear"
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={styles.clear}
    >
      <Box
        width={32}
        height={32}
        alignItems="center"
        justifyContent="center"
        b="small"
        bc="secondary"
        bRadius="circle"
        bg="white"
      >
        <Icon as={icons.Close} size="small" fill="secondary" />
      </Box>
    </Pressable>
  );
}

/**
 * A horizontal `ScrollView` would otherwise grow or shrink with the space in a column, so the row
 * fixes its height and turns both off.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexGrow: 0, flexShrink: 0 },
  content: { alignItems: 'center', paddingLeft: 20, paddingRight: 12 },
  // Without a transform at rest, Firefox makes the pill anew for screen readers whenever it moves, and
  // they miss that it is pressed now.
  pill: { transform: [{ translateX: 0 }] },
  // Enlarges the touch area without moving the icon.
  clear: { padding: 6, marginLeft: -6, marginRight: 2, borderRadius: 22 },
});
