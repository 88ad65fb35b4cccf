/*
 * Shows a large title, with an optional subtitle beneath and an optional picture beside it. The
 * text takes the free width, so the picture sits at the far end.
 */
import { Avatar, Box, Text } from '@/design-system/kit';

/**
 * A null or empty `subtitle` or `avatar` leaves its element out altogether, so no gap is spent on
 * it.
 */
interface NavigationHeadingProps {
  title: string;
  subtitle?: string | null;
  /** The address of a picture. */
  avatar?: string | null;
  smallAvatar?: boolean;
  circleAvatar?: boolean;
}

/** What a screen is about, in large type below its top bar. */
export function NavigationHeading({
  title,
  subtitle,
  avatar,
  smallAvatar,
  circleAvatar,
}: NavigationHeadingProps) {
  // One step serves as width and height, which keeps the picture square.
  const side = smallAvatar ? 'xxlarge' : 'xxxlarge';
  return (
    <Box flexDirection="row" alignItems="center" gap="small" ph="medium" pv="xsmall">
      <Box flex={1} gap="xxxsmall">
        <Text.Display3 accessibilityRole="header" numberOfLines={2}>
          {title}
        </Text.Display3>
        {subtitle ? (
          <Text.Body2 color="text.secondary" numberOfLines={2}>
            {subtitle}
          </Text.Body2>
        ) : null}
      </Box>
      {avatar ? (
        <Avatar
          src={avatar}
          width={side}
          height={side}
          bRadius={circleAvatar ? 'circle' : 'small'}
        />
      ) : null}
    </Box>
  );
}
