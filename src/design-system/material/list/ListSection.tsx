import type { ComponentPropsWithRef, ReactElement } from 'react';
import type { View } from 'react-native';
import { Box } from '../../kit/core';
import { Text } from '../Text';
import { kitTokens } from '../theme';

const { spacing } = kitTokens;

type ListSectionProps = ComponentPropsWithRef<typeof View> & { title?: string };

/** Only the title is the header: a header around the rows would swallow them for a screen reader. */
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
