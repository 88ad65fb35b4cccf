/*
 * Builds the texts that tickets take about a slot: when it is, and whether it is virtual or in
 * person. The start day is compared with today by the world's clock, so the same slot changes its
 * wording as that clock moves.
 */
import type { GatewayContext } from '../../gateways/context';
import { turnsOf } from '../../world/attendance/check-ins';
import type { Slot } from '../../world/catalogue/types';
import { dayAt, today as todayOf } from '../../world/clock';
import { dateText, hourText, textsOf } from '../base';

export const t = textsOf('attendance');

/** The ticket's text about its time. `today` is the text for one that begins today. */
export const timeOf = (
  context: GatewayContext,
  today: string,
  { startsAt, endsAt }: Pick<Slot, 'startsAt' | 'endsAt'>,
) =>
  t(dayAt(context.world, startsAt) === todayOf(context.world) ? today : 'fast_checkin.on_day', {
    day: dateText(context, startsAt, { weekday: 'long' }),
    startTime: hourText(context, startsAt),
    endTime: hourText(context, endsAt),
  });

/**
 * Registers the slot's turning moments with the context before wording the time; timeOf doesn't do
 * this, so its direct callers must.
 */
export function classTime(context: GatewayContext, slot: Slot) {
  context.changesAt(...turnsOf(slot));
  return timeOf(context, 'fast_checkin.today', slot);
}

export const kindOf = ({ gymClass: { virtual } }: Slot) => ({
  isVirtual: virtual,
  label: t(virtual ? 'fast_checkin.virtual_online' : 'fast_checkin.virtual_in_person'),
});
