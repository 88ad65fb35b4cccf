/*
 * Holds the exact shape of a member and applies partial changes to one. A change is merged with
 * the member's present data, the result is checked as a whole, and only then copied onto the
 * member, so a refusal on the way leaves it untouched. The shapes are built once, when the module
 * loads, from smaller ones that they share.
 */
import { isJson, isJsonRecord, type JsonRecord, mergeJson } from '../json';
import { refuse } from '../refusal';
import { now } from '../world/clock';
import type { Member } from '../world/members/member';
import { newSubscription } from '../world/members/subscription';
import { ELIGIBILITIES, type Subscription } from '../world/members/types';
import { plans } from '../world/plans';
import type { World } from '../world/world';
import {
  between,
  fitting,
  flag,
  listOf,
  number,
  oneOf,
  orNull,
  recordOf,
  tableOf,
  text,
} from './shapes';

const json = fitting('JSON', isJson);
const jsonRecord = fitting('a record', isJsonRecord);
/**
 * The ids are taken from the plans at load time, so this follows the list without a second copy.
 */
const planId = oneOf(plans.map(({ id }) => id));
/**
 * Milliseconds since 1970, up to the start of the year 2200.
 */
const instant = between(0, Date.UTC(2200, 0));
/**
 * At most one day.
 */
const seconds = between(0, 86_400);

const pause = orNull(recordOf({ from: instant, until: instant }));
const downgrade = orNull(recordOf({ planId, at: instant }));

/**
 * A cancellation carries a pause and a downgrade of its own, in the same shapes as those of the
 * subscription.
 */
const subscription = recordOf<Subscription>({
  orderId: text,
  planId,
  paidFrom: instant,
  cancellation: orNull(recordOf({ at: instant, canBeUndone: flag, pause, downgrade })),
  pause,
  downgrade,
  suspension: orNull(recordOf({ at: instant, reason: oneOf(['PAYMENT_FAIL', 'FRAUD']) })),
  paymentDue: flag,
});

/**
 * Every field has to be present, though those with orNull may be null. A field added to Member
 * needs a shape here, or this does not compile.
 */
const wholeMember = recordOf<Member>({
  handle: text,
  id: text,
  email: text,
  firstName: text,
  lastName: text,
  country: text,
  providers: listOf(text),
  portrait: number,
  eligibility: oneOf(ELIGIBILITIES),
  employerId: orNull(text),
  formerEmployerId: orNull(text),
  campaignId: orNull(text),
  holderId: orNull(text),
  subscription: orNull(subscription),
  steps: tableOf(number),
  awards: listOf(recordOf({ stem: text, at: instant })),
  seen: listOf(text),
  claims: jsonRecord,
  claim: orNull(jsonRecord),
  locked: flag,
  migrated: flag,
  accessTokenSeconds: number,
  refreshTokenSeconds: number,
  familyMemberEntryPoint: flag,
  usageStatement: recordOf({ isEnabled: flag, newFeature: flag, hasUsageStatement: flag }),
  inAppMessages: listOf(json),
  streamSeconds: recordOf({ checkin: seconds, customCode: seconds, booking: seconds }),
});

/** Merges changes into a member. If a field is invalid, nothing is changed. */
export function changeMember(world: World, member: Member, changes: JsonRecord): void {
  // Their mere presence is refused, even with the value that the member already has.
  if ('id' in changes || 'handle' in changes) {
    throw refuse(400, 'A member keeps "id" and "handle".');
  }
  // A member without a plan gets one from `{ subscription: { planId } }`.
  const first = changes.subscription
    ? newSubscription('plan-stride', now(world), `order-${member.id.slice(0, 8)}`)
    : null;
  // An existing subscription wins over the new one. If neither exists, it stays null.
  const before = json({ ...member, subscription: member.subscription ?? first }, 'member');
  // wholeMember throws before Object.assign runs. Assigning to the same object lets those who hold
  // the member see the change.
  Object.assign(member, wholeMember(mergeJson(before, changes), 'member'));
}
