import type { GatewayContext } from '../../gateways/context';
import { CHECK_IN_OPENS_BEFORE } from '../../world/attendance/check-ins';
import type { Slot } from '../../world/catalogue/types';
import { hourText, isoTime, textsOf } from '../base';

export const t = textsOf('attendance');

export const fromTo = (context: GatewayContext, key: string, from: number, until: number) =>
  t(key, { startTime: hourText(context, from), endTime: hourText(context, until) });

/**
 * The ticket's text about today's class. It changes when the check-in opens, and when the class
 * begins and ends.
 */
export const classToday = (context: GatewayContext, slot: Slot) =>
  t('fast_checkin.today', {
    startTime: hourText(context, slot.startsAt),
    endTime: hourText(context, slot.endsAt),
    check_in_opens_at: isoTime(slot.startsAt - CHECK_IN_OPENS_BEFORE),
    starts_at: isoTime(slot.startsAt),
    ends_at: isoTime(slot.endsAt),
  });

export const kindOf = ({ gymClass: { virtual } }: Slot) => ({
  isVirtual: virtual,
  label: t(virtual ? 'fast_checkin.virtual_online' : 'fast_checkin.virtual_in_person'),
});
