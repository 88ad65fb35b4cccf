import type { DevicePermissionStatus } from '../permissions';

/** What the phone that a browser pretends to be answers. What is left out succeeds. */
export interface FakeDevice {
  calendarPermission?: DevicePermissionStatus;
  activityPermission?: DevicePermissionStatus;
  /** "gone" is an event that the member has since deleted in the calendar. */
  calendar?: 'canceled' | 'deleted' | 'gone' | 'failing';
  exactAlarms?: 'refused' | 'failing';
  googleAccount?: 'canceled' | 'no-email' | 'no-play-services' | 'in-progress' | 'failing';
  instagram?: 'missing' | 'refused' | 'failing';
  steps?: 'missing' | 'refused' | 'failing' | 'authorization-failing' | 'check-failing';
  /** The same count for every day, today included, whatever the hour. */
  stepsPerDay?: number;
  /** Typed in by hand, on top of what was measured. */
  manualStepsPerDay?: number;
  storeReview?: 'FAILURE' | 'CANCELED' | 'failing';
}

/** Requests to the phone that don't show on the page. */
export type DeviceRequest =
  | 'exact-alarms'
  | 'google-sign-in'
  | 'google-sign-out'
  | 'steps-authorize'
  | 'steps-read'
  | 'store-review';

declare global {
  interface Window {
    __KESTOVA_DEVICE__?: FakeDevice;
    /** Filled only if a journey has set a list here. */
    __KESTOVA_DEVICE_REQUESTS__?: DeviceRequest[];
  }
}
