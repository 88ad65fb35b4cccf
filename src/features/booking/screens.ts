import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [
  { name: 'ClassSchedule', component: () => import('./class-schedule/class-schedule-screen') },
  { name: 'ClassDetails', component: () => import('./class-details/class-details-screen') },
  {
    name: 'ClassSlotDetails',
    component: () => import('./class-slot-details/class-slot-details-screen'),
  },
  { name: 'BookingPaywallFeedback', component: () => import('./booking-paywall/paywall-screen') },
  {
    name: 'BookingPaywallCheckoutFeedback',
    component: () => import('./booking-paywall/checkout-result-screen'),
  },
  {
    name: 'ProductRestrictionsFeedback',
    component: () => import('./booking-feedback/product-restrictions-screen'),
  },
  {
    name: 'PeakOffPeakHoursFeedback',
    component: () => import('./booking-feedback/peak-hours-screen'),
  },
] satisfies ScreenEntry[];
