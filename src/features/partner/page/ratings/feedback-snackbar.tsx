/*
 * Wraps the kit's snackbar behind a handle whose `open` also starts a closing timer on iOS; on
 * other systems only the `duration` given to the snackbar applies.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Snackbar, type SnackbarHandle, type SnackbarProps } from '@/design-system/kit';
import { os } from '@/platform/os';

const STAYS_ON_IOS_MS = 2000;

export function FeedbackSnackbar({ ref, variant, ...others }: SnackbarProps) {
  const bar = useRef<SnackbarHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(ref, () => {
    const close = () => bar.current?.close();
    return {
      close,
      // The earlier timer is cleared first, or it would close a bar that was opened again too
      // soon.
      open() {
        bar.current?.open();
        clearTimeout(timer.current);
        if (os === 'ios') timer.current = setTimeout(close, STAYS_ON_IOS_MS);
      },
    };
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <Snackbar
      ref={bar}
      variant={variant}
      duration={variant === 'success' ? 'fast' : 'slow'}
      hideCloseButton
      m={0}
      {...others}
    />
  );
}
