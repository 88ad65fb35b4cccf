import type { ReactElement, ReactNode } from 'react';
import { Box, type BoxProps, Text } from '../core';

export type StepperProps = Omit<BoxProps, 'as' | 'children'> & {
  activeStep: number;
  secondary?: boolean;
  children?: ReactNode;
};

function Steps({
  activeStep: _activeStep,
  secondary: _secondary,
  ...props
}: StepperProps): ReactElement {
  return <Box flexDirection="row" gap="small" {...props} />;
}

export type StepProps = { label: string };

function Step({ label }: StepProps): ReactElement {
  return <Text.Caption>{label}</Text.Caption>;
}

export const Stepper = Object.assign(Steps, { Step });
