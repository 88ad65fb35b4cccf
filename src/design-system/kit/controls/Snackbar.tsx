import {
  type ElementType,
  type ReactElement,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react';
import { Box, type BoxProps, Text } from '../core';

export type SnackbarHandle = { open: () => void; close: () => void };

export type SnackbarProps = Omit<BoxProps, 'as' | 'children' | 'ref'> & {
  ref?: Ref<SnackbarHandle>;
  message: string;
  variant?: 'success' | 'attention' | 'failure';
  icon?: ElementType;
  duration?: 'fast' | 'slow' | 'indefinite';
  actionLabel?: string;
  onAction?: () => void;
  hideCloseButton?: boolean;
  onClose?: () => void;
};

export function Snackbar({ ref, message, onClose }: SnackbarProps): ReactElement | null {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    setIsOpen(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close }));
  if (!isOpen) return null;
  return (
    <Box p="small" bg="secondary" bRadius="small">
      <Text.Body2 color="white">{message}</Text.Body2>
    </Box>
  );
}

Snackbar.displayName = 'Snackbar';
