/*
 * Groups the rows of a list under an optional bold title. The accessibility role, label and hint
 * are given to the title and not to the section, so they have no effect without a title. The rows
 * lie in a box of their own with the role of a list, as the parent of the list items.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import type { View } from 'react-native';
import { Box } from '../../kit/core';
import { Text } from '../Text';
import { kitTokens } from '../theme';

const { spacing } = kitTokens;

type ListSectionProps = ComponentPropsWithRef<typeof View> & { title?: string };

/**
 * Only the title has the role of a header: on the whole section it would hide the rows from screen
 * readers.
 */
export function ListSection({
  title,
  accessibilityRole = 'header',
  accessibilityLabel,
  accessibilityHint,
  testID = 'list-section',
  style,
  children,
  ...others
}: ListSectionProps): ReactElement {
  return (
    <Box {...others} testID={testID} style={[{ marginTop: spacing.medium }, style]}>
      {title && (
        <Text
          variant="body1"
          bold
          accessibilityRole={accessibilityRole}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          mb="small"
          ph="medium"
        >
          {title}
        </Text>
      )}
      <Box role="list">{children}</Box>
    </Box>
  );
}

ListSection.displayName = 'List.Section';
