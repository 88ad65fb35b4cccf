import type { ReactElement, ReactNode } from 'react';
import { Box, type BoxProps, Button, type ButtonProps, Text } from '../core';

export type ActionRequirementProps = Omit<BoxProps, 'as' | 'children'> & {
  illustration?: ReactNode;
  title?: ReactNode;
  description?: ReactNode;
  checkable?: ReactNode;
  titleAsTextDisplay?: boolean;
  children?: ReactNode;
};

function Card({
  illustration,
  title,
  description,
  checkable,
  titleAsTextDisplay,
  children,
  ...props
}: ActionRequirementProps): ReactElement {
  const Title = titleAsTextDisplay ? Text.Display4 : Text.H4;
  return (
    <Box p="large" gap="small" {...props}>
      {illustration}
      <Title>{title}</Title>
      {typeof description === 'string' ? <Text.Body1>{description}</Text.Body1> : description}
      {checkable}
      {children}
    </Box>
  );
}

function PrimaryButton(props: ButtonProps): ReactElement {
  return <Button full {...props} />;
}

export const ActionRequirement = Object.assign(Card, { PrimaryButton });
