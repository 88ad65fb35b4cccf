/*
 * Draws one header action as a pressable row with its icon, its title and a line below. The row is
 * disabled not only when the action says so, but also while it loads or if it has no `onPress`.
 */
import { Box, type Color, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import type { HeaderIconConfig } from './types';

/** An action of the header as a row of the overflow sheet. */
export function CollapsibleAction({ icon, variant }: { icon: HeaderIconConfig; variant?: Color }) {
  // An action with only an accessibility label is read out but shows no words. Its own colour wins
  // over the header's.
  return (
    <>
      <Box
        as={Pressable}
        flexDirection="row"
        alignItems="center"
        pv="large"
        ph="medium"
        accessibilityRole="button"
        accessibilityLabel={icon.title ?? icon.accessibilityLabel}
        aria-busy={icon.loading}
        disabled={icon.disabled || icon.loading || !icon.onPress}
        onPress={icon.onPress}
      >
        <Icon
          as={icon.icon}
          width="large"
          height="large"
          m="xxsmall"
          zIndex={1}
          fill={icon.variant ?? variant}
        />
        <Text.Body1 bold lineHeight="medium" numberOfLines={1} flexShrink={1}>
          {icon.title}
        </Text.Body1>
      </Box>
      <Box mh="medium" borderBottomWidth={1} bc="elements.lineAndBorders" />
    </>
  );
}
