import { Box, type BoxProps } from '@/design-system/kit';

/** A strip for a screen's main button below the scrolling content. */
export const FooterBand = (props: BoxProps) => (
  <Box
    ph="medium"
    pv="xsmall"
    gap="xxsmall"
    bg="white"
    borderTopWidth="small"
    bc="lightest"
    {...props}
  />
);
