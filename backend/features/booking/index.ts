import type { Feature } from '../../gateways/feature';
import { bookings } from './bookings';
import { classDetails, olderClassDetails } from './class-details';
import { paywall } from './paywall';
import { schedule } from './schedule';
import { slotDetails } from './slot-details';

export { remindersOf } from './reminders';

export const feature: Feature = {
  frontdoor: [schedule, classDetails, slotDetails, bookings, paywall],
  bff: [olderClassDetails],
  showcase: () => ({
    sse_booking_fallback_pooling_inverval: 3000,
    enable_class_slot_details_banners_section: true,
    enable_booking_paywall_on_restriction: true,
    enable_booking_paywall_from_ftd: true,
    enable_booking_paywall_banner: true,
    enable_new_product_restrictions_features: true,
    enable_new_product_restrictions_feedback: true,
    enjoyment_ftd_class_details: true,
  }),
};
