/*
 * Starts the trace that belongs to a pressed tab and then navigates to it. Attendance is passed on
 * without a trace or an origin.
 */
import { markFamilyMemberDotSeen } from '@/features/plans';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import type { TabName } from './tab-bar-config';

const PROFILE_TRACE = 'profile_screen';

/**
 * Kept for the life of the module, so mounting the tab bar again does not start a trace twice.
 */
const traced = new Set<string>();

/** Measures only the first opening of a tab, which loads it. */
function traceOnce(name: string) {
  if (traced.has(name)) return;
  traced.add(name);
  PerformanceTraces.startTracing(name);
}

interface Press {
  name: TabName;
  current: string | undefined;
  navigate: (name: TabName, params?: { origin: string }) => void;
}

const origin = 'tab_bar';

export function pressTab({ name, current, navigate }: Press) {
  if (name === 'Attendance') {
    navigate(name);
    return;
  }
  if (name === 'Profile') {
    traceOnce(PROFILE_TRACE);
    // Runs on every press of Profile, even when that tab is already open.
    markFamilyMemberDotSeen('profile');
  } else if (current !== name) {
    traceOnce(EXPLORE_TRACE_KEYS.INITIAL_PAGE);
  }
  navigate(name, { origin });
}
