/*
 * Groups the booking resolvers into one feature, with the older class details under the bff
 * gateway and the others under the frontdoor gateway.
 */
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
};
