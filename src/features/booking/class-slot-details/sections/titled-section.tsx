/*
 * Gives the sections of the class page a shared frame with a heading, and words that look like a
 * link.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '@/design-system/kit';
import { type ServerLabel, SpokenText } from '../../spoken-text';

interface TitledSectionProps {
  title: ServerLabel;
  titleTestID?: string;
  children: ReactNode;
}

/** A section with a title, below a grey strip. */
export function TitledSection({ title, titleTestID, children }: TitledSectionProps) {
  // The strip is the top padding of the outer box: its grey shows above the white box and so
  // divides stacked sections.
  return (
    <Box bg="elements.backgroundAndDisabled" pt="xxsmall">
      <Box bg="white" ph="medium" pv="large" gap="xsmall">
        <SpokenText
          as={Text.Body2}
          bold
          accessibilityRole="header"
          testID={titleTestID}
          text={title}
        />
        {children}
      </Box>
    </Box>
  );
}

/**
 * Only the look of a link. It handles no press, so whatever surrounds it has to.
 */
export const LinkWords = ({ children }: { children: ReactNode }) => (
  <Text.Body2 bold style={{ textDecorationLine: 'underline' }}>
    {children}
  </Text.Body2>
);
