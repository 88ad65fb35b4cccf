/*
 * Draws the framed pictures of partners and people, with an icon as fallback and, if asked, a
 * brand badge on the corner. The variant picks both the frame and the default icon, so a circle
 * falls back to a person and a square to a building.
 */
import type { ElementType } from 'react';
import { RemoteImage } from '@/components/media';
import { icons } from '@/design-system/assets';
import { Avatar, Box, type BoxProps, Icon, Result } from '@/design-system/kit';

/**
 * The spread comes last, so a caller's values win over the neon ground and the fill.
 */
export function BrandBadge(props: Omit<BoxProps, 'as' | 'children'>) {
  return <Result.Badge icon={icons.KestovaIcon} bg="neon" fill="text.primary" {...props} />;
}

type WidgetImageProps = Omit<BoxProps, 'as' | 'children'> & {
  source?: { uri?: string | null };
  size: number;
  variant: 'circle' | 'square';
  scale?: number;
  shouldRenderBadge?: boolean;
  /** Stands in while there is no picture. */
  icon?: ElementType;
};

export function WidgetImage({
  source,
  size,
  variant,
  scale = 1,
  shouldRenderBadge = false,
  icon,
  ...avatar
}: WidgetImageProps) {
  const Frame = variant === 'circle' ? Avatar.Circle : Avatar;
  const standIn = variant === 'circle' ? icons.UserFilledStar : icons.BuildingFilled;
  // `scale` enlarges the image but not its frame: size 48 with scale 1.5 puts a 72 by 72 image in
  // a 48 by 48 frame.
  const picture = (
    <Frame width={size} height={size} {...avatar}>
      <RemoteImage
        uri={source?.uri}
        priority="high"
        width={size * scale}
        height={size * scale}
        fallback={<Icon as={icon ?? standIn} fill="relax" />}
      />
    </Frame>
  );
  if (!shouldRenderBadge) return picture;
  return (
    <Box>
      {picture}
      <BrandBadge position="absolute" top={-4} right={-4} testID="exclusive-badge" />
    </Box>
  );
}

export function PartnerImage({ type, url }: { type?: string | null; url?: string | null }) {
  return (
    <WidgetImage size={48} variant={type === 'pt' ? 'circle' : 'square'} source={{ uri: url }} />
  );
}
