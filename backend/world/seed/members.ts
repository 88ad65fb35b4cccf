/*
 * Creates the nine members that a new world starts with, keyed by a short handle. The table gives
 * each handle a name, an id and sometimes an employer; `seedMembers` turns the rows into members,
 * adds a subscription where a plan is given and then sets the details that differ, with dates
 * counted from `at`. A handle added to `seededNames` also needs a row in the table and an entry in
 * the result, or the types no longer match.
 */
import type { JsonRecord } from '../../json';
import { DAY } from '../local-time';
import { joinFamily } from '../members/family';
import { createMember, type Member } from '../members/member';
import { newSubscription } from '../members/subscription';
import type { Subscription } from '../members/types';
import type { PlanId } from '../plans';

/**
 * The position is also the portrait number, from 0 for `sub` to 8 for `sus`, so a handle inserted
 * in the middle shifts the portraits after it.
 */
export const seededNames = ['sub', 'mem', 'ine', 'nut', 'old', 'fam', 'own', 'pau', 'sus'] as const;

export type SeededName = (typeof seededNames)[number];

// biome-ignore format: a table
const people: Record<SeededName, [first: string, last: string, id: string, employer?: string]> = {
  sub: ['Nora', 'Lindqvist', 'a1f7c3d8-52e4-4c0b-8f19-3b6d90e2a714', 'harbour-rail'],
  mem: ['Tomás', 'Herrera', 'b2e8d4c9-63f5-4d1c-9a2a-4c7ea1f3b825', 'orchard-software'],
  ine: ['Priya', 'Raman', 'c3f9e5da-7406-4e2d-8b3b-5d8fb204c936'],
  nut: ['Jonas', 'Weber', 'd4a0f6eb-8517-4f3e-9c4c-6e90c315da47', 'orchard-software'],
  old: ['Helen', 'Doyle', 'e5c0a7d2-4b1f-4f6e-9a83-7d2c61b0f945', 'harbour-rail'],
  fam: ['Emil', 'Lindqvist', 'f6d1b8e3-5c20-4a7f-8b94-8e3d72c10a56'],
  own: ['Amara', 'Okafor', '07e2c9f4-6d31-4b80-9ca5-9f4e83d21b67', 'harbour-rail'],
  pau: ['Mateo', 'Ricci', '18f3da05-7e42-4c91-8db6-a05f94e32c78', 'field-and-loom'],
  sus: ['Grace', 'Whitfield', '2904eb16-8f53-4da2-9ec7-b160a5f43d89', 'saint-ives-clinic'],
};

const restDayIdeas: JsonRecord = {
  id: 'rest-day-ideas',
  type: 'bottom_sheet_gate',
  placement: 'Profile',
  link: 'vantora://explore',
};

export function seedMembers(at: number): Record<SeededName, Member> {
  const person = (handle: SeededName, planId?: PlanId, state?: Partial<Subscription>): Member => {
    const [firstName, lastName, id, employerId] = people[handle];
    const email = `${handle}@kestova.test`;
    const portrait = seededNames.indexOf(handle);
    const member = createMember({ handle, id, email, firstName, lastName, employerId, portrait });
    if (!planId) return member;
    // The order takes the first eight characters of the id, so `sub` gets `order-a1f7c3d8`.
    const subscription = newSubscription(planId, at - 222 * DAY, `order-${id.slice(0, 8)}`);
    // `state` is spread last, so a pause or suspension replaces what the new subscription holds.
    return { ...member, subscription: { ...subscription, ...state } };
  };
  const members = {
    sub: person('sub', 'plan-peak'),
    mem: person('mem'),
    ine: person('ine'),
    nut: person('nut', 'plan-stride'),
    old: person('old', 'plan-flow'),
    fam: person('fam', 'plan-flow'),
    own: person('own', 'plan-summit'),
    pau: person('pau', 'plan-flow', { pause: { from: at - 9 * DAY, until: at + 21 * DAY } }),
    sus: person('sus', 'plan-peak', { suspension: { at: at - 4 * DAY, reason: 'PAYMENT_FAIL' } }),
  };
  // Copied because `restDayIdeas` is shared by all calls, and a change in one world would
  // otherwise reach the next.
  members.sub.inAppMessages = [{ ...restDayIdeas }];
  members.nut.claims.client_type = 'NUTRITION_EXCLUSIVE';
  members.old.claims = { ...members.old.claims, fid: 'core', unique_token: 480217 };
  joinFamily(members.fam, members.sub);
  return members;
}
