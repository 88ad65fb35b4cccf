/*
 * Holds the state that the check-in steps share: the screen state with its record, the state of
 * the cancellation modal and the attempt id. It starts from a kept ticket if there is one, so a
 * known check-in shows before any request is answered. Later changes pass through setScreenState,
 * which logs them and protects a confirmation.
 */
import { type ReactNode, useState } from 'react';
import { breadcrumbsOf } from '@/shell/reporting';
import {
  CheckInContext,
  type CheckInContextValue,
  type ScreenState,
  stateOf,
  useStepsParams,
} from './context';
import { keptTicket } from './latest-ticket';
import { useWalkInCheckInValidationAttemptID } from './use-attempt-id';

export const noteWalkIn = breadcrumbsOf('check-in-walk-in');

interface Props {
  /** Whether the screen was opened for an existing check-in, which then has to be loaded. */
  hasUniqueAttendanceIdentifier: boolean;
  children: ReactNode;
}

export function CheckInContextProvider({ hasUniqueAttendanceIdentifier, children }: Props) {
  const { uniqueAttendanceIdentifier } = useStepsParams();
  // The initializer runs only on mount. A kept ticket wins; without one, an existing check-in
  // starts as LOADING and a new one as REQUEST.
  const [screenState, setState] = useState<ScreenState>(() => {
    const kept = keptTicket(uniqueAttendanceIdentifier);
    return kept ? stateOf(kept) : { state: hasUniqueAttendanceIdentifier ? 'LOADING' : 'REQUEST' };
  });
  const [cancellationModalState, setModalState] =
    useState<CheckInContextValue['cancellationModalState']>('idle');
  const { attemptID } = useWalkInCheckInValidationAttemptID();

  // The breadcrumb is written even if the update is then dropped. A confirmed record may still
  // replace a confirmed one, so reloads can refresh it.
  function setScreenState(next: ScreenState) {
    const { state, checkInWalkIn: record } = next;
    noteWalkIn('Setting Screen State', {
      state,
      checkInWalkIn: record
        ? {
            transactionId: record.transaction.id,
            partnerId: record.partner?.id,
            productId: record.product?.id,
          }
        : null,
    });
    // Answers may arrive in another order, so a late one must not replace the confirmation.
    setState((current) =>
      current.state === 'CONFIRMED' && state !== 'CONFIRMED' ? current : next,
    );
  }

  function showCancellationModal() {
    noteWalkIn('Cancellation Modal Present');
    setModalState('present');
  }

  // The transaction query watches for 'dismiss' too, and loads the check-in again then.
  function hideCancellationModal() {
    noteWalkIn('Cancellation Modal Dismiss');
    setModalState('dismiss');
  }

  return (
    <CheckInContext
      value={{
        screenState,
        setScreenState,
        cancellationModalState,
        showCancellationModal,
        hideCancellationModal,
        attemptID,
      }}
    >
      {children}
    </CheckInContext>
  );
}
