/*
 * Lays out a pressable row: content before, the title over the description, content after.
 * ListItem and ListAccordion build on it.
 */
import type { ReactElement, ReactNode } from 'react';
import { Box, PressTarget, type PressTargetProps } from '../../kit/core';
import { Text } from '../Text';

export type RowProps = Omit<PressTargetProps, 'children'> & {
  title?: ReactNode;
  description?: ReactNode;
  bold?: boolean;
  before?: ReactNode;
  after?: ReactNode;
};

/** A row with optional content before and after its texts. */
export function Row({
  title,
  description,
  bold = false,
  before,
  after,
  ...others
}: RowProps): ReactElement {
  // The caller's props come last and can replace the layout set here, such as the minimum height
  // of 44.
  return (
    <PressTarget flexDirection="row" alignItems="center" gap="small" minHeight={44} {...others}>
      {before}
      <Box flex={1} gap="xxxsmall">
        {title && (
          <Text variant="body1" bold={bold}>
            {title}
          </Text>
        )}
        {description && (
          <Text variant="body2" color="text.secondary">
            {description}
          </Text>
        )}
      </Box>
      {after}
    </PressTarget>
  );
}
