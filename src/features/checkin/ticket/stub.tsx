import type { ReactNode } from 'react';
import { DashedDivisor } from '@/components/ticket';
import { Box } from '@/design-system/kit';

/** The lower part of the ticket, below the dashed line. */
export function Stub({ children }: { children: ReactNode }) {
  return (
    <>
      <Box mh="medium" zIndex={1}>
        <DashedDivisor strokeColor="medium" bgColor="white" />
      </Box>
      <Box bg="white" bRadius="regular" elevation="medium">
        {children}
      </Box>
    </>
  );
}
