import { isRecord } from '../json';

type Fields = Record<string, unknown>;

const recordsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);

function subscriptionsIn({ world }: Fields): Fields[] {
  const members = recordsIn(isRecord(world) && world.members);
  return recordsIn(members.map(({ subscription }) => subscription));
}

/**
 * Each step turns a store of one form into the next form; the first one starts from form 1. Whoever
 * changes the form of stored data adds the step for it at the end, or members lose what they have.
 * Only a new field of `World` itself needs none: it has the seed's value at first.
 */
const steps: ((stored: Fields) => void)[] = [
  // A suspension has its time. That of an older one is unknown, so no class since the plan's start
  // counts as missed.
  (stored) => {
    for (const subscription of subscriptionsIn(stored)) {
      const { suspension: reason, startedAt: at } = subscription;
      if (reason) subscription.suspension = { at, reason };
    }
  },
  // One date in place of two, which each pause moves.
  (stored) => {
    for (const subscription of subscriptionsIn(stored)) {
      subscription.paidFrom = subscription.trialEndsAt ?? subscription.startedAt;
      delete subscription.trialEndsAt;
      delete subscription.startedAt;
    }
  },
  // A cancellation knows what it has stopped. An older one has forgotten it.
  (stored) => {
    const cancellations = subscriptionsIn(stored).map(({ cancellation }) => cancellation);
    for (const each of recordsIn(cancellations))
      Object.assign(each, { pause: null, downgrade: null });
  },
];

/** The number of the present form. */
export const FORMAT = steps.length + 1;

export class NewerForm extends Error {}

/** Brings what this version or an earlier one has stored into the present form. */
export function bringUpToDate<T extends { format: number }>(stored: T): T {
  const { format } = stored;
  if (format > FORMAT) throw new NewerForm();
  if (!(format >= 1)) throw new Error('its form is unknown');
  for (const step of steps.slice(format - 1)) step(stored);
  return stored;
}
