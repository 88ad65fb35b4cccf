/*
 * Times parts of the profile feature and tags each measurement with whether the user has a plan.
 * The hook's first effect starts a trace and ends it on unmount; the second ends it earlier, once
 * loading is over.
 */
import { useEffect } from 'react';
import { useUser } from '@/session/user-provider';
import { PerformanceTraces } from '@/shell/helpers';

export const ProfileSectionTraces = {
  PROFILE: 'profile_screen',
  ACTIVATED_APPS: 'activated_apps_section',
  CHALLENGE_LIST: 'challenge_list_section',
  CLASS_SCHEDULE: 'class_schedule_section',
  FAVORITES: 'favorites_section',
  RECENTS: 'recents_section',
  STATS: 'stats_section',
  FAMILY_MEMBERS: 'family_members_section',
} as const;

export const BADGES_LIST_TRACES = { BADGES_LIST_SCREEN: 'badges_list_screen' } as const;
export const BADGE_DETAILS_TRACES = { BADGE_DETAILS_SCREEN: 'badge_details_screen' } as const;

function end(trace: string, userHasPlan: string) {
  PerformanceTraces.putAttribute(trace, 'userHasPlan', userHasPlan);
  PerformanceTraces.stopTracing(trace);
}

/**
 * Measures as long as a component is mounted. The measurement of the whole screen is started by the
 * tab bar.
 */
export function useProfileTrace({
  trace,
  loading = false,
  called = true,
}: {
  trace: string;
  loading?: boolean;
  called?: boolean;
}): void {
  const userHasPlan = String(Boolean(useUser().userHasPlan));

  useEffect(() => {
    if (trace !== ProfileSectionTraces.PROFILE) PerformanceTraces.startTracing(trace);
    // Also runs when the trace or the plan changes, with the values of the earlier render.
    return () => end(trace, userHasPlan);
  }, [trace, userHasPlan]);

  // Must stay below the starting effect, because React runs effects in order. With the default
  // flags the trace ends right after it starts.
  useEffect(() => {
    if (called && !loading) end(trace, userHasPlan);
  }, [trace, userHasPlan, called, loading]);
}
