/*
 * Stacks an optional illustration, title, description, check box and further children in a box
 * styled by the theme. Title and description share an inner box with the theme's own gap, while
 * the other parts are spaced by `large`. The remaining props are spread last, so a caller can
 * override the look.
 */
import type { ReactElement, ReactNode } from 'react';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Button, type ButtonProps, Text } from '../core';

type ActionRequirementProps = Omit<BoxProps, 'as' | 'children'> & {
  illustration?: ReactNode;
  title?: ReactNode;
  /**
   * A string is set as secondary body text. Any other node is drawn as it is and must bring its
   * own text style.
   */
  description?: ReactNode;
  /** A check box with its label, for a consent. */
  checkable?: ReactNode;
  titleAsTextDisplay?: boolean;
  children?: ReactNode;
};

/** Asks the member to do something before they go on. */
function Requirement({
  illustration,
  title,
  description,
  checkable,
  titleAsTextDisplay = false,
  children,
  ...props
}: ActionRequirementProps): ReactElement {
  const { backgroundColor, gap, padding, radius } = useNivra().components.actionrequirement;
  const Title = titleAsTextDisplay ? Text.Display3 : Text.H4;
  return (
    <Box bg={backgroundColor} bRadius={radius} p={padding} gap="large" {...props}>
      {illustration && <Box alignItems="center">{illustration}</Box>}
      <Box gap={gap}>
        {title && <Title accessibilityRole="header">{title}</Title>}
        {typeof description === 'string' ? (
          <Text.Body1 color="text.secondary">{description}</Text.Body1>
        ) : (
          description
        )}
      </Box>
      {checkable}
      {children}
    </Box>
  );
}

/**
 * `full` comes before the spread, so a caller can still turn it off.
 */
function PrimaryButton(props: ButtonProps): ReactElement {
  return <Button full {...props} />;
}

Requirement.displayName = 'ActionRequirement';
PrimaryButton.displayName = 'ActionRequirement.PrimaryButton';

export const ActionRequirement = Object.assign(Requirement, { PrimaryButton });
