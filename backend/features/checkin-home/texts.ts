import type { GatewayContext } from '../../gateways/context';
import { CHECK_IN_OPENS_BEFORE } from '../../world/attendance/check-ins';
import type { Slot } from '../../world/catalogue/types';
import { dayAt, today as todayOf } from '../../world/clock';
import { dateText, hourText, isoTime, type TextParams, textsOf } from '../base';

export const t = textsOf('attendance');

/** The ticket's text about its time. `today` is the text for one that begins today. */
export const timeOf = (
  context: GatewayContext,
  today: string,
  { startsAt, endsAt }: Pick<Slot, 'startsAt' | 'endsAt'>,
  moments?: TextParams,
) =>
  t(dayAt(context.world, startsAt) === todayOf(context.world) ? today : 'fast_checkin.on_day', {
    day: dateText(context, startsAt, { weekday: 'long' }),
    startTime: hourText(context, startsAt),
    endTime: hourText(context, endsAt),
    ...moments,
  });

/** It changes when the check-in opens, and when the class begins and ends. */
export const classTime = (context: GatewayContext, slot: Slot) =>
  timeOf(context, 'fast_checkin.today', slot, {
    check_in_opens_at: isoTime(slot.startsAt - CHECK_IN_OPENS_BEFORE),
    starts_at: isoTime(slot.startsAt),
    ends_at: isoTime(slot.endsAt),
  });

export const kindOf = ({ gymClass: { virtual } }: Slot) => ({
  isVirtual: virtual,
  label: t(virtual ? 'fast_checkin.virtual_online' : 'fast_checkin.virtual_in_person'),
});
