import type { Json, JsonRecord } from '../../json';
import { slugOf } from '../words';
import type { World } from '../world';
import type { Eligibility, Subscription } from './types';

export interface Member {
  /** What sessions and the control side call the member: `sub`, or the id of who signed up. */
  handle: string;
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  /** Two letters, lower case. */
  country: string;
  providers: string[];
  /** For `pictures.portrait`. */
  portrait: number;
  eligibility: Eligibility;
  /** Of a family member, the holder's. */
  employerId: string | null;
  formerEmployerId: string | null;
  campaignId: string | null;
  /** The employee whose family this member belongs to. */
  holderId: string | null;
  subscription: Subscription | null;
  /** Steps by day. */
  steps: Record<string, number>;
  /** Badges of past seasons and events; those for visits follow from the visits. */
  awards: { stem: string; at: number }[];
  /** Prompts and notices that are shown once, under names that their features choose. */
  seen: string[];

  /** Claims of the access token, over those that follow from the world; null leaves one out. */
  claims: JsonRecord;
  /** What the account service asks the member to settle first. */
  claim: JsonRecord | null;
  /** Closed by the identity server while the account moves to the current platform. */
  locked: boolean;
  migrated: boolean;
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  familyMemberEntryPoint: boolean;
  usageStatement: { isEnabled: boolean; newFeature: boolean; hasUsageStatement: boolean };
  /** Shown one after the other, by screen. */
  inAppMessages: Json[];
  /** How long a desk takes to confirm, a rotating code lasts and a partner takes to approve. */
  streamSeconds: { checkin: number; customCode: number; booking: number };
}

/** Of a first or last name, and of the one that an invitation is written to. */
export const MAX_NAME_LENGTH = 80;

interface Newcomer {
  id: string;
  handle?: string;
  email: string;
  firstName: string;
  lastName: string;
  /** Without one, the member has no association. */
  employerId?: string;
  portrait?: number;
}

export function createMember(person: Newcomer): Member {
  const { id, email, firstName, lastName, employerId = null } = person;
  return {
    handle: person.handle ?? id,
    id,
    email,
    firstName,
    lastName,
    country: 'us',
    providers: ['email'],
    portrait: person.portrait ?? (Number.parseInt(id.slice(0, 4), 16) || 0),
    eligibility: employerId ? 'ASSOCIATE' : 'NON_EMPLOYEE',
    employerId,
    formerEmployerId: null,
    campaignId: null,
    holderId: null,
    subscription: null,
    steps: {},
    awards: [],
    seen: [],
    claims: {
      fid: 'mirel',
      uid: id,
      user_id: id,
      client_type: employerId ? 'STANDARD' : 'NONE',
      user_slug: memberSlug(person),
    },
    claim: null,
    locked: false,
    migrated: false,
    accessTokenSeconds: 900,
    refreshTokenSeconds: 30 * 86_400,
    familyMemberEntryPoint: false,
    usageStatement: { isEnabled: false, newFeature: false, hasUsageStatement: false },
    inAppMessages: [],
    streamSeconds: { checkin: 8, customCode: 30, booking: 3 },
  };
}

type Named = Pick<Member, 'firstName' | 'lastName'>;

export function fullName({ firstName, lastName }: Named): string {
  return `${firstName} ${lastName}`;
}

export function memberSlug(member: Named): string {
  return slugOf(fullName(member));
}

/** The other ids under which the services know a member. */
export function idsOf({ id }: Pick<Member, 'id'>) {
  const short = id.slice(0, 8);
  return {
    /** The one that members read out at a desk. */
    vantoraId: `KV${short.toUpperCase()}`,
    membershipId: `membership-${short}`,
    eligibleItemId: `eligible-${short}`,
  };
}

export function findMember(world: World, id: string | null): Member | undefined {
  return world.members.find((member) => member.id === id);
}

export function findByHandle(world: World, handle: string): Member | undefined {
  return world.members.find((member) => member.handle === handle);
}

export function findByEmail(world: World, email: string): Member | undefined {
  const wanted = email.trim().toLowerCase();
  return world.members.find((member) => member.email.toLowerCase() === wanted);
}

export function isEmailAddress(text: string): boolean {
  return text.length <= 254 && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);
}

export function markSeen(member: Member, name: string): void {
  if (!member.seen.includes(name)) member.seen.push(name);
}
