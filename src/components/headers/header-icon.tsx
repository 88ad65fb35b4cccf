/*
 * Draws a round header button as layers inside one pressable: a coloured circle at the back, the
 * glyph over it and an optional badge. The icon's config supplies the glyph, colours, press
 * handler and busy state, while the accessibility data arrives as separate props.
 */
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Box, type Color, Icon, resolveColor, type Spacing, useNivra } from '@/design-system/kit';
import { type LiveValue, LiveView } from '@/platform/live-values';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import type { HeaderIconConfig } from './types';

/** The touch area is larger than the circle by this on each side. */
const REACH = 2;

/**
 * `style` and the accessibility keys are taken out of the view's props, so callers style the outer
 * box through `wrapperStyle` and can pass just the accessibility props declared again below.
 */
interface HeaderIconProps extends Omit<ViewProps, 'style' | keyof AccessibilityProps> {
  icon: HeaderIconConfig;
  variant?: Color;
  /** The right margin: a step of the spacing scale, or points. */
  mr?: Spacing;
  /** The icon is faded out, and neither a finger nor a screen reader can reach it. */
  isFaded?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityProps['accessibilityRole'];
  importantForAccessibility?: AccessibilityProps['importantForAccessibility'];
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The circle's colour while the page scrolls; ignored on iOS. */
  iconBgColorSharedValue?: LiveValue<string>;
  notificationBadge?: boolean;
}

/**
 * `color` has to be resolved from the theme already, since it goes into the style as it is.
 */
function Circle({ color, follows }: { color: string; follows?: LiveValue<string> }) {
  const style = [styles.circle, { backgroundColor: color }];
  // Without a live value a plain box is enough, and no worklet has to run.
  if (os === 'ios' || !follows) return <Box style={style} />;
  return (
    <LiveView
      follows={follows}
      styleAt={(live) => {
        'worklet';
        // While the live value holds nothing, the resolved colour stands in, so the circle keeps a
        // background.
        return { backgroundColor: live ?? color };
      }}
      style={styles.circle}
    />
  );
}

/** One round button of a header. */
export function HeaderIcon({
  icon,
  variant,
  mr,
  isFaded = false,
  accessible,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'button',
  importantForAccessibility,
  wrapperStyle,
  iconBgColorSharedValue,
  notificationBadge = false,
  testID,
  ...others
}: HeaderIconProps) {
  const theme = useNivra();
  // One of the four reasons is enough: an icon with a handler still takes no press while `loading`
  // is true. `aria-busy` is set from `loading` alone, which tells a waiting button from one that
  // is merely disabled.
  const isDisabled = isFaded || icon.disabled || icon.loading || !icon.onPress;

  // The remaining view props, such as `onLayout`, land on the outer box. `testID` and the
  // accessibility props go to the pressable, the element that is pressed and read out.
  return (
    <Box {...others} mr={mr} style={wrapperStyle}>
      <Box
        as={Pressable}
        testID={testID}
        accessible={accessible}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityRole={accessibilityRole}
        importantForAccessibility={importantForAccessibility}
        aria-hidden={isFaded}
        aria-busy={icon.loading}
        disabled={isDisabled}
        onPress={icon.onPress}
        style={({ pressed }) => [styles.touchable, pressed && styles.pressed]}
      >
        <Circle
          color={resolveColor(theme, icon.bgColor ?? 'elements.lineAndBorders')}
          follows={iconBgColorSharedValue}
        />
        {notificationBadge && (
          <Box
            position="absolute"
            right={6 + REACH}
            top={theme.spacing.xxsmall + REACH}
            width="xxsmall"
            height="xxsmall"
            bRadius="circle"
            bg="primary"
            zIndex={2}
            testID="notification-badge"
          />
        )}
        <Icon
          as={icon.icon}
          width="large"
          height="large"
          m="xxsmall"
          zIndex={1}
          fill={icon.variant ?? variant}
          testID="imagebutton"
        />
      </Box>
    </Box>
  );
}

/**
 * The padding enlarges the pressable by 2 points on each side and the equal negative margin gives
 * the room back, so neighbours do not move. The circle is inset by the same 2 and covers just the
 * glyph with its margins; the badge adds `REACH` to its offsets for the same reason.
 */
const styles = StyleSheet.create({
  touchable: { margin: -REACH, padding: REACH, borderRadius: 999 },
  pressed: { opacity: 0.6 },
  circle: {
    position: 'absolute',
    top: REACH,
    right: REACH,
    bottom: REACH,
    left: REACH,
    borderRadius: 999,
  },
});
