/*
 * Draws a ticket as a top box with the body, a strip with the dashed line and, when a stub is
 * given, a bottom box. One surface, raised or flat, is picked per ticket and spread into both
 * boxes, and its background also colours the strip, so that the parts look like one piece.
 */
import type { ReactNode } from 'react';
import { DashedDivisor } from '@/components/ticket';
import { Box, type BoxProps } from '@/design-system/kit';

const raised = { bg: 'white', elevation: 'medium', bRadius: 'regular' } as const;
const flat = {
  bg: 'elements.backgroundAndDisabled',
  borderWidth: 'small',
  borderColor: 'elements.lineAndBorders',
  bRadius: 'regular',
} as const;

const TopCardContainer = (props: BoxProps) => (
  <Box flexDirection="row" alignItems="center" gap="xsmall" p="small" {...props} />
);

/**
 * The negative top margin pulls the box up against the strip, so no gap shows between them. The
 * props are spread last, so a value of the caller wins over these defaults.
 */
const BottomCardContainer = (props: BoxProps) => (
  <Box alignItems="center" gap="xsmall" mt={-1} ph="small" {...props} />
);

interface TicketFrameProps {
  body: ReactNode;
  stub?: ReactNode;
  /** Adds a shadow, for tickets with which the member can check in. */
  isRaised?: boolean;
}

/** A ticket's two parts, joined by a dashed line. */
export function TicketFrame({ body, stub, isRaised }: TicketFrameProps) {
  const surface = isRaised ? raised : flat;
  return (
    <>
      <TopCardContainer {...surface}>{body}</TopCardContainer>
      <Box mh="small" mt={-1} zIndex={1} bg={surface.bg}>
        <DashedDivisor strokeColor="medium" bgColor={surface.bg} />
      </Box>
      {stub ? (
        <BottomCardContainer {...surface} pv={isRaised ? 'small' : 'xxsmall'}>
          {stub}
        </BottomCardContainer>
      ) : null}
    </>
  );
}
