/*
 * Sends the analytics events of the class schedule. Callers name an event by its key; track looks
 * up the name to send and adds the fields that these events share.
 */
import { useOnMount } from '@/components/hooks';
import { trackEvent } from '@/shell/reporting';
import type { Fields } from '../server-records';
import type { ScheduleParams } from './queries';

/**
 * The keys are used in code and the values are what is sent. The constant assertion keeps the
 * values as literal types, and EventKey makes an unknown key a type error.
 */
const TRACK_EVENT = {
  PV_CLASS_SCHEDULE: 'PV_class_schedule',
  PV_CLASS_SCHEDULE_NO_AVAILABLE: 'PV_class_schedule_no_available',
  PV_CLASS_SCHEDULE_ZERO_RESULT: 'PV_class_schedule_zero_result',
  PV_CLASS_SCHEDULE_GENERIC_ERROR: 'PV_class_schedule_generic_error',
  PV_CLASS_SCHEDULE_TRY_AGAIN: 'class_schedule_try_again',
  CLASS_SCHEDULE_FILTER_SELECTED: 'class_schedule_filter_selected',
  CLASS_SCHEDULE_CALENDAR_SELECTED: 'class_schedule_calendar_selected',
  CLASS_SCHEDULE_CALENDAR_SCROLLED: 'class_schedule_calendar_scrolled',
  CLASS_SELECTED: 'class_selected',
  CLASS_SCHEDULE_RESULT_SCROLL_DOWN: 'class_schedule_result_scroll_down',
} as const;

type EventKey = keyof typeof TRACK_EVENT;

const defaultParams = {
  journey: 'enjoyment',
  step: 'class_schedule',
  feature: 'class_schedule',
  screen: 'class_schedule',
  label: 'class_schedule',
};

/**
 * Fields of the caller come last, so they win over a default of the same name.
 */
export const track = (event: EventKey, args?: Fields) =>
  trackEvent(TRACK_EVENT[event], { ...defaultParams, ...args });

/**
 * Renames route parameters to the field names used in the events.
 */
export const partnerAndPlan = ({ partnerId, planId }: ScheduleParams) => ({
  partner_id: partnerId,
  selected_plan_id: planId,
});

export function usePageView(event: EventKey, args: Fields) {
  useOnMount(() => track(event, args));
}
