/*
 * Fills the left end of a header with the first that applies: a visible logo, the icons passed in,
 * or a back button built here. The back button is an ordinary icon config, so it goes through the
 * same loop as a screen's own icons.
 */
import { type ComponentProps, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { icons as glyphs } from '@/design-system/assets';
import { Box, type Color, Icon } from '@/design-system/kit';
import type { LiveValue } from '@/platform/live-values';
import { useTranslation } from '@/shell/i18n';
import { HeaderIcon } from './header-icon';
import type { HeaderIconConfig } from './types';

export interface BrandLogo {
  visible: boolean;
  size?: ComponentProps<typeof Icon>['size'];
  fill?: Color;
}

function Logo({ size, fill = 'secondary' }: BrandLogo) {
  const logo = useRef<View>(null);
  // Runs once after mounting, and does nothing where the node is missing or has no `focus`.
  useEffect(() => logo.current?.focus?.(), []);
  return (
    <Box ref={logo} testID="navigation-header-component-kestova-icon">
      <Icon as={glyphs.KestovaIcon} size={size} fill={fill} title="Kestova" />
    </Box>
  );
}

interface LeftSideProps {
  kestovaIcon?: BrandLogo;
  icons?: readonly HeaderIconConfig[];
  variant?: Color;
  iconBgColorSharedValue?: LiveValue<string>;
  onBack: () => void;
}

/** The brand's logo, or the icons of the screen, or else the way back. */
export function LeftSide({
  kestovaIcon,
  icons,
  variant,
  iconBgColorSharedValue,
  onBack,
}: LeftSideProps) {
  const { t } = useTranslation('code_cross');
  // A logo with `visible: false` falls through to the icons or the back button.
  if (kestovaIcon?.visible) return <Logo {...kestovaIcon} />;

  const back: HeaderIconConfig = {
    id: 'navigation-header-back',
    icon: glyphs.ArrowLeft,
    onPress: onBack,
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: t('accessibility.back_to_previous_screen_label.key'),
    importantForAccessibility: 'yes',
  };
  // An empty list is kept as it is; a missing one brings the back button.
  const shown = icons ?? [back];

  // The margin separates neighbours: of two icons, index 0 gets `large` and index 1 none. Ids
  // serve as keys, so they must differ within a list.
  return shown.map((icon, index) => (
    <HeaderIcon
      key={icon.id ?? index}
      testID={icon.id}
      icon={icon}
      variant={variant}
      mr={index < shown.length - 1 ? 'large' : undefined}
      iconBgColorSharedValue={iconBgColorSharedValue}
      accessible={icon.accessible}
      accessibilityHint={icon.accessibilityHint}
      accessibilityLabel={icon.accessibilityLabel ?? icon.title}
      accessibilityRole={icon.accessibilityRole}
      importantForAccessibility={icon.importantForAccessibility}
    />
  ));
}
