/*
 * Draws what stands above a section: the band that parts it from the one before, and a heading
 * with room for an action beside it. SectionHeaderTitle brings the band along, so a section that
 * uses it needs no Divisor of its own.
 */
import type { ReactNode } from 'react';
import { type ServerText, TranslationText } from '@/components/texts';
import { SectionBand } from '@/components/wrappers';
import { Box, Button, type ButtonProps, Text } from '@/design-system/kit';

/** The strip between two sections. */
export function Divisor({ position = 0 }: { position?: number }) {
  // The first section has position 0 and no band above it. A missing position counts as 0.
  return position > 0 ? <SectionBand testID="profile-section-band" /> : null;
}

export function SectionHeaderTitle({
  title,
  position,
  action,
}: {
  title?: ServerText | null;
  position?: number;
  action?: ReactNode;
}) {
  // Without a title the band is left out as well.
  if (!title) return null;
  return (
    <>
      <Divisor position={position} />
      <Box
        flexDirection="row"
        justifyContent="space-between"
        alignItems="center"
        gap="small"
        mt="xlarge"
        mb="large"
        mh="medium"
      >
        <TranslationText
          as={Text.Body2}
          namespace="profile"
          label={title}
          bold
          flexShrink={1}
          accessibilityRole="header"
        />
        {action}
      </Box>
    </>
  );
}

export function SeeAllLink(props: ButtonProps) {
  return <Button.Link secondary small {...props} />;
}
