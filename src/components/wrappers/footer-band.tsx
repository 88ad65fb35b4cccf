import { Box, type BoxProps } from '@/design-system/kit';

/** Holds a screen's main button below what scrolls, so that nothing shows under it. */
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
