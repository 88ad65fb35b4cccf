/*
 * Lays out a screen's top bar as one row: the left side, the titles, and the actions on the right.
 * One scroll value is handed to both titles and actions, and the offset where the title begins to
 * fade in is also the end of the actions' animation. The titles' measured height comes back
 * through state and lengthens the default fade. The back button and Android's back key share one
 * function.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, use, useState } from 'react';
import type { AccessibilityProps } from 'react-native';
import { useBackPress } from '@/components/hooks';
import { SafeAreaView } from '@/components/wrappers';
import { Box, type Color } from '@/design-system/kit';
import type { LiveValue } from '@/platform/live-values';
import { CollapsibleActions } from './collapsible-actions';
import { type BrandLogo, LeftSide } from './left-side';
import { Titles } from './titles';
import type { HeaderIconConfig } from './types';

/**
 * The default fade runs from 20 to the title's height plus 64. A title 40 points high gives 20 to
 * 104, so it is half visible at offset 62.
 */
const TITLE_FROM = 20;
const TITLE_UNTIL = 64;

export interface NavigationHeaderProps {
  kestovaIcon?: BrandLogo;
  background?: Color;
  /** Colour of every glyph that names none itself. */
  variant?: Color;
  /** Goes back; Android's back key does the same. */
  onPress?: () => void;
  title?: string;
  titleAccessibilityLabel?: string;
  titleVariant?: Color;
  numberOfLines?: number;
  /**
   * Stands in the middle while the page is at its top and fades out as `title` fades in; without a
   * `title` it stays.
   */
  fixedHeaderTitle?: ReactElement;
  /** Shown in place of the back button; an empty list shows nothing. */
  leftIcons?: readonly HeaderIconConfig[];
  rightIcons?: readonly HeaderIconConfig[];
  rightIconsCollapsible?: boolean;
  scrollYSharedValue?: LiveValue<number>;
  renderInsets?: boolean;
  /** The scroll offsets between which the title fades in. */
  titleInputRange?: readonly [number, number];
  iconBgColorSharedValue?: LiveValue<string>;
  accessible?: boolean;
  disableAndroidBottomInset?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityProps['accessibilityRole'];
}

/** The top bar of a screen. */
export function NavigationHeader({
  kestovaIcon,
  background = 'clear',
  variant = 'secondary',
  onPress,
  title,
  titleAccessibilityLabel,
  titleVariant,
  numberOfLines = 2,
  fixedHeaderTitle,
  leftIcons,
  rightIcons = [],
  rightIconsCollapsible,
  scrollYSharedValue,
  renderInsets = true,
  titleInputRange,
  iconBgColorSharedValue,
  accessible = false,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
}: NavigationHeaderProps) {
  // Reading the context directly gives undefined outside a navigator, where `useNavigation` would
  // throw. Going back then does nothing unless `onPress` is given.
  const navigation = use(NavigationContext);
  // Zero until the first layout, so the default range starts out as 20 to 64.
  const [titleHeight, setTitleHeight] = useState(0);
  const range = titleInputRange ?? ([TITLE_FROM, titleHeight + TITLE_UNTIL] as const);
  // The caller's `onPress` replaces the navigator's step and does not run in addition to it, so a
  // screen that passes one has to leave by itself.
  const goBack = onPress ?? (() => navigation?.goBack());
  // A header with the logo has no back button, and Android's back key must still leave the app.
  useBackPress(goBack, Boolean(onPress) || !kestovaIcon?.visible);

  // With no actions, the right-hand box is padded by 20 on each side and so keeps at least 40
  // points of width opposite the left side. `accessible || undefined` hands on no value in place
  // of false, which leaves the choice to `CollapsibleActions`.
  return (
    <SafeAreaView insets={{ top: renderInsets }} isFullScreen={false} backgroundColor={background}>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        bg={background}
        pv="xsmall"
        ph="medium"
        testID="navigation-header-component"
      >
        <Box flexDirection="row">
          <LeftSide
            kestovaIcon={kestovaIcon}
            icons={leftIcons}
            variant={variant}
            iconBgColorSharedValue={iconBgColorSharedValue}
            onBack={goBack}
          />
        </Box>
        {(title || fixedHeaderTitle) && (
          <Titles
            title={title}
            titleAccessibilityLabel={titleAccessibilityLabel}
            titleVariant={titleVariant}
            numberOfLines={numberOfLines}
            fixedHeaderTitle={fixedHeaderTitle}
            follows={scrollYSharedValue}
            range={range}
            accessible={accessible}
            onHeight={setTitleHeight}
          />
        )}
        <Box flexDirection="row" justifyContent="flex-end" p={rightIcons.length ? 0 : 20}>
          <CollapsibleActions
            icons={rightIcons}
            variant={variant}
            collapsible={rightIconsCollapsible}
            iconBgColorSharedValue={iconBgColorSharedValue}
            scrollYSharedValue={scrollYSharedValue}
            animationEndY={range[0]}
            accessible={accessible || undefined}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
            accessibilityRole={accessibilityRole}
          />
        </Box>
      </Box>
    </SafeAreaView>
  );
}
