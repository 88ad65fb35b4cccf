/*
 * Centres a round icon above the texts and buttons that the caller passes as children, with the
 * same small gap between them all.
 */
import type { ReactNode } from 'react';
import type { IconDrawing } from '@/design-system/assets';
import { Box, Icon } from '@/design-system/kit';

export function EmptyState({ icon, children }: { icon: IconDrawing; children?: ReactNode }) {
  return (
    <Box alignItems="center" ph="medium" gap="small">
      <Box bg="elements.lineAndBorders" p="xxsmall" bRadius="circle">
        <Icon as={icon} size="large" fill="text.secondary" />
      </Box>
      {children}
    </Box>
  );
}
