import { fieldsOf, textOf } from '@/shell/helpers';

/** The known parameters that have the right type. Links and servers can open this screen too. */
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
