/*
 * Shares one success bar and one error bar between the components below a provider. The provider
 * creates the refs and the functions that open and close them, and `FeedbackSnackbar` attaches the
 * bars to those refs. Opening one bar closes the other.
 */
import { createContext, createRef, type ReactNode, use, useState } from 'react';
import { icons } from '@/design-system/assets';
import { Snackbar, type SnackbarHandle } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';

function createControls() {
  const successRef = createRef<SnackbarHandle>();
  const errorRef = createRef<SnackbarHandle>();
  let isBusy = false;

  // Closing a bar from here calls its `onClose` again, which must not close the other bar.
  const guarded = (work: () => void) => () => {
    if (isBusy) return;
    isBusy = true;
    try {
      work();
    } catch (error) {
      // Reported and not thrown, so the flag is always reset below. If it stayed true, no bar
      // could be opened or closed any more.
      errorReports.captureException(error);
    }
    isBusy = false;
  };

  return {
    successRef,
    errorRef,
    openSuccess: guarded(() => {
      successRef.current?.open();
      errorRef.current?.close();
    }),
    openError: guarded(() => {
      errorRef.current?.open();
      successRef.current?.close();
    }),
    close: guarded(() => {
      successRef.current?.close();
      errorRef.current?.close();
    }),
  };
}

/**
 * Outside a provider the controls are an empty object, so callers must allow for missing
 * functions.
 */
const InDisplayContext = createContext<Partial<ReturnType<typeof createControls>>>({});

export const useFeedbackSnackbarContext = () => use(InDisplayContext);

/** Lets the components inside show a message of success or failure, one at a time. */
export function FeedbackSnackbarProvider({ children }: { children: ReactNode }) {
  // The initializer runs once per mount, which keeps the refs and the busy flag the same across
  // renders.
  const [controls] = useState(createControls);
  return <InDisplayContext value={controls}>{children}</InDisplayContext>;
}

/**
 * A bar without text isn't mounted. Its ref is then empty, and opening it does nothing.
 */
export function FeedbackSnackbar({ success, error }: { success?: string; error?: string }) {
  const { successRef, errorRef, close } = useFeedbackSnackbarContext();
  return (
    <>
      {success ? (
        <Snackbar ref={successRef} icon={icons.CheckedFull} message={success} onClose={close} />
      ) : null}
      {error ? <Snackbar ref={errorRef} variant="failure" message={error} onClose={close} /> : null}
    </>
  );
}
