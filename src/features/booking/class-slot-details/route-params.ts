import { fieldsOf, textOf } from '@/shell/helpers';

/** Links and servers open this screen too, so only what it knows is taken, and only in its own type. */
export function readSlotParams(params: unknown) {
  const given = fieldsOf(params);
  return {
    slotId: textOf(given.slotId) || undefined,
    uniqueAttendanceIdentifier: textOf(given.uniqueAttendanceIdentifier) || undefined,
    origin: textOf(given.origin),
    partnerName: textOf(given.partnerName),
    autoCheckIn: given.autoCheckIn === true,
    autoCancelBooking: given.autoCancelBooking === true,
  };
}

export type SlotParams = ReturnType<typeof readSlotParams>;
