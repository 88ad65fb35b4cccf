/*
 * Lists the screens of the booking feature for the navigation, each with its name, its stacks, its
 * owner and a function that loads it. Two shared records hold what several entries have in common,
 * and an entry spreads one of them and adds the rest.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

/**
 * Complete with a journey, so an entry that spreads it adds just a name and a component.
 */
const schedule = {
  stacks: ['everybody'],
  teamOwner: OWNERS.Enjoyment,
  journey: JOURNEYS.Booking,
} as const;

/**
 * Holds no journey, because the feedback screens differ in it; each entry that spreads this names
 * its own.
 */
const notice = {
  stacks: ['subscriber'],
  options: SLIDE_UP_SCREEN_OPTIONS,
  teamOwner: OWNERS.CheckInBooking,
} as const;

/**
 * `satisfies` checks the entries against `ScreenEntry` but keeps their own narrower types, where
 * `ScreenEntry[]` as a declared type would replace them.
 */
export const screens = [
  {
    name: 'ClassSchedule',
    // The import sits in a function, so the module of a screen is loaded when that function is
    // called and not together with this list.
    component: () => import('./class-schedule/class-schedule-screen'),
    ...schedule,
  },
  {
    name: 'ClassDetails',
    component: () => import('./class-details/class-details-screen'),
    ...schedule,
  },
  {
    name: 'ClassSlotDetails',
    // Doesn't spread `notice`, since this screen is also in the stack of members and not only in
    // that of subscribers.
    component: () => import('./class-slot-details/class-slot-details-screen'),
    stacks: ['subscriber', 'member'],
    options: SLIDE_UP_SCREEN_OPTIONS,
    teamOwner: OWNERS.CheckInBooking,
    journey: JOURNEYS.ClassSlotDetails,
    routeParamsToSetAsContextOnError: ['uniqueAttendanceIdentifier', 'slotId', 'plan.id'],
  },
  {
    name: 'BookingPaywallFeedback',
    component: () => import('./booking-paywall/paywall-screen'),
    ...notice,
    journey: JOURNEYS.Booking,
    routeParamsToSetAsContextOnError: ['slotId', 'blockerThreshold'],
  },
  {
    name: 'BookingPaywallCheckoutFeedback',
    component: () => import('./booking-paywall/checkout-result-screen'),
    ...notice,
    journey: JOURNEYS.BookingPaywall,
    routeParamsToSetAsContextOnError: ['slotId', 'status'],
  },
  {
    name: 'ProductRestrictionsFeedback',
    component: () => import('./booking-feedback/product-restrictions-screen'),
    ...notice,
    journey: JOURNEYS.ProductRestrictionsFeedback,
    routeParamsToSetAsContextOnError: ['origin', 'type', 'title', 'message', 'primaryAction'],
  },
  {
    name: 'PeakOffPeakHoursFeedback',
    component: () => import('./booking-feedback/peak-hours-screen'),
    ...notice,
    journey: JOURNEYS.Booking,
  },
] satisfies ScreenEntry[];
