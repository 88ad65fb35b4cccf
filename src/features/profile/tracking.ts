import { useEffect } from 'react';
import { fieldsOf } from '@/shell/helpers';
import { trackEvent } from '@/shell/reporting';

export const defaultTrackerData = {
  journey: 'stickiness',
  feature: 'profile_page',
  step: 'profile',
  screen: 'profile',
  label: 'profile',
};

/** An event as the server puts it into a section, an item or a tag. */
export type GivenEvent = { name: string; params?: unknown } | null | undefined;

export function trackGiven(event: GivenEvent, more?: Record<string, unknown>): void {
  if (event) trackEvent(event.name, { ...fieldsOf(event.params), ...more });
}

/** Sends the page view when its component shows, and again when the view changes. */
export function usePageView(pageview: GivenEvent): void {
  useEffect(() => trackGiven(pageview), [pageview]);
}
