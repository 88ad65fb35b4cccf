/*
 * Ends the performance traces that the current check-in state completes, when the ticket calls
 * `stopTraces`. A ref notes a return from the background, after which no trace is ended here.
 */
import { useEffect, useRef } from 'react';
import { appState } from '@/platform/app-state';
import { TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { CHECK_IN_STEPS_TRACE_ORIGIN } from './core/origins';
import { useCheckIn, useStepsParams } from './state/context';

const SINCE_TAB_OPENED = TRACES.ATTENDANCE_INIT_TO_CHECKIN_CONFIRMED_FULL_DISPLAY;

/**
 * One state can be reached in several ways, so it lists the traces of all of them. LOADING
 * completes none.
 */
const ENDED_BY_STATE: Partial<Record<string, readonly string[]>> = {
  REQUEST: [TRACES.SHOW_CHECKIN_WALKIN_CONFIRM, TRACES.PARTNER_SELECTED],
  LOADING: [],
  PENDING: [TRACES.CONFIRM_WALKIN_CHECKIN, TRACES.SHOW_CHECKIN_WALKIN_CONFIRM],
  CONFIRMED: [
    SINCE_TAB_OPENED,
    TRACES.CHECKIN_REQUEST_CHECKIN_BUTTON_PRESS_TO_CHECKIN_CONFIRMED_FULL_DISPLAY,
    TRACES.CONFIRM_BOOKING_CHECKIN,
    TRACES.CONFIRM_WALKIN_CHECKIN,
    TRACES.SHOW_CHECKIN_WALKIN_CONFIRM,
    TRACES.CLASS_SLOT_DETAILS_CHECKIN_BOOKING,
  ],
};

export function useCheckinTraces() {
  const { state } = useCheckIn().screenState;
  const { trace } = useStepsParams();
  // After a return from the background nothing is measured, since the time there would count.
  const hasReturned = useRef(false);
  // The value that `onChange` returns becomes the effect's cleanup.
  useEffect(
    () =>
      appState.onChange((next) => {
        hasReturned.current = next === 'active';
      }),
    [],
  );

  function stopTraces() {
    if (hasReturned.current) return;
    const isReopened =
      trace?.origin === CHECK_IN_STEPS_TRACE_ORIGIN.ATTENDANCE_CHECK_IN_TICKET_CONFIRMED;
    // An unknown state ends nothing. A confirmed ticket that is reopened from attendance leaves
    // out `SINCE_TAB_OPENED` and ends the other five.
    const ended = ENDED_BY_STATE[state] ?? [];
    PerformanceTraces.stopTraces(ended.filter((name) => !isReopened || name !== SINCE_TAB_OPENED));
  }

  return { stopTraces };
}
