import { useEffect } from 'react';
import type { GivenEvent } from '@/shell/reporting';
import { trackGiven } from '@/shell/reporting';

export const defaultTrackerData = {
  journey: 'stickiness',
  feature: 'profile_page',
  step: 'profile',
  screen: 'profile',
  label: 'profile',
};

/** Sends the page view when the component is mounted, and again when the view changes. */
export function usePageView(pageview: GivenEvent): void {
  useEffect(() => trackGiven(pageview), [pageview]);
}
