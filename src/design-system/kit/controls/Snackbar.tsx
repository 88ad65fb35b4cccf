/*
 * Shows a short message that its owner opens and closes through a ref, and that goes away after a
 * time unless it is indefinite. All of it hangs on one counter: opening raises it, an effect
 * starts the timer for it, and closing by the button, the ref or the timer sets it back to 0.
 * While it is 0 nothing is drawn.
 */
import {
  type ElementType,
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { accessibility } from '@/platform/accessibility';
import { ArrivingView } from '@/platform/motion';
import { os } from '@/platform/os';
import { icons } from '../../assets';
import { useNivra } from '../../theme';
import { Box, type BoxProps, Button, Icon, Text } from '../core';
import { CrossButton } from './CrossButton';

export type SnackbarHandle = { open: () => void; close: () => void };

export type SnackbarProps = Omit<BoxProps, 'as' | 'children' | 'ref'> & {
  ref?: Ref<SnackbarHandle>;
  message: string;
  variant?: 'success' | 'attention' | 'failure';
  icon?: ElementType;
  /** With "indefinite" the bar stays until it is closed. */
  duration?: 'fast' | 'slow' | 'indefinite';
  actionLabel?: string;
  /**
   * Pressing the action only calls this; the bar stays until its time runs out or something closes
   * it.
   */
  onAction?: () => void;
  hideCloseButton?: boolean;
  onClose?: () => void;
};

/** Counts the openings, so that opening an open bar restarts its time; 0 while closed. */
type Openings = number;

export function Snackbar({
  ref,
  message,
  variant = 'success',
  icon: givenIcon,
  duration = 'fast',
  actionLabel,
  onAction,
  hideCloseButton = false,
  onClose,
  ...props
}: SnackbarProps): ReactElement | null {
  const look = useNivra().components.snackbar;
  // Attention and failure share the triangle and differ only in the accent colour.
  const icon = givenIcon ?? (variant === 'success' ? icons.CheckedFull : icons.AlertTriangle);
  const [openings, setOpenings] = useState<Openings>(0);

  const close = () => {
    // Closing a closed bar does nothing, so `onClose` is called once for an opened bar, not again
    // for a later `close`.
    if (openings === 0) return;
    setOpenings(0);
    onClose?.();
  };
  // Without a dependency list the handle is renewed after every render, so its `close` sees the
  // current count. `open` uses an updater, so calls in quick succession all count.
  useImperativeHandle(ref, () => ({ open: () => setOpenings((count) => count + 1), close }));

  // Effect events read the latest message and `onClose`. As ordinary dependencies of the effect,
  // these would restart the timer whenever they changed.
  const announce = useEffectEvent(() => accessibility.announce(message));
  const timeOut = useEffectEvent(close);
  const time = duration === 'indefinite' ? undefined : look.duration[duration];
  useEffect(() => {
    if (openings === 0) return;
    // Android and browsers announce an alert by themselves.
    if (os === 'ios') announce();
    if (time === undefined) return;
    const timer = setTimeout(() => timeOut(), time);
    // Runs when the count or the time changes and on unmounting. Opening an open bar takes the
    // count from 1 to 2, which drops the old timer and starts a full new one.
    return () => clearTimeout(timer);
  }, [openings, time]);

  // This return must stay below the hooks, which React needs to run in the same order on every
  // render.
  if (openings === 0) return null;
  return (
    <Box
      as={ArrivingView}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
      flexDirection="row"
      alignItems="center"
      gap="xsmall"
      minHeight={56}
      m={look.margin}
      pl={look.padding}
      pr="xxxsmall"
      pv="xxxsmall"
      bg={look.backgroundColor}
      bRadius={look.radius}
      elevation={look.elevation}
      {...props}
    >
      <Icon as={icon} fill={look.accent[variant]} />
      <Text.Body2 color={look.color} flex={1} pv="xsmall">
        {message}
      </Text.Body2>
      {actionLabel && (
        <Button.Text small inverted onPress={onAction}>
          {actionLabel}
        </Button.Text>
      )}
      {!hideCloseButton && <CrossButton does="close" onPress={close} />}
    </Box>
  );
}

Snackbar.displayName = 'Snackbar';
