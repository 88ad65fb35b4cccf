/*
 * Names the performance traces of the partner screens and offers one way to end a trace together
 * with its outcome.
 */
import { PerformanceTraces } from '@/shell/helpers';

export const PARTNER_PAGE_TRACES = {
  TO_FIRST_CONTENT: 'partner_page_to_first_content',
  TO_LOGO_LOADED: 'partner_page_logo_loaded',
  TO_CAROUSEL_PHOTO_LOADED: 'partner_page_carousel_photo_loaded',
  TO_ACTIVITIES_LOADED: 'partner_page_activities_loaded',
  TO_GALLERY_PHOTO_LOADED: 'partner_page_gallery_photo_loaded',
  TO_PARTNER_PAGE_SCHEDULE: 'partner_page_to_class_calendar',
  TO_PARTNER_PAGE_CHANGE_DAY: 'partner_page_to_booking_other_day',
} as const;

export const ABOUT_PARTNER_TRACES = {
  TO_FIRST_CONTENT: 'about_partner_page_to_first_content',
} as const;

export const PARTNER_OPENING_HOURS_TRACES = {
  TO_FIRST_CONTENT: 'partner_opening_hours_page_to_first_content',
} as const;

/**
 * Any falsy data counts as an error: undefined gives the value 'error', while an empty object
 * still gives 'data'.
 */
export const getToFirstContentAttribute = (data: unknown) => ({
  attribute: 'result',
  value: data ? 'data' : 'error',
});

export function stopWithResult(trace: string, data: unknown) {
  // The result is attached first, so that the trace already has it when it stops.
  const { attribute, value } = getToFirstContentAttribute(data);
  PerformanceTraces.putAttribute(trace, attribute, value);
  PerformanceTraces.stopTracing(trace);
}
