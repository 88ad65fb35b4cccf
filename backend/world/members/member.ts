import type { Json, JsonRecord } from '../../json';
import { slugOf } from '../words';
import type { World } from '../world';
import type { Eligibility, Subscription } from './types';

export interface Member {
  /**
   * The member's name in sessions and in the control side: `sub`, or an id for members who have
   * signed up.
   */
  handle: string;
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  /** The country code in lower case. */
  country: string;
  providers: string[];
  /** The number for `pictures.portrait`. */
  portrait: number;
  eligibility: Eligibility;
  /** For a family member, the employer of the employee. */
  employerId: string | null;
  formerEmployerId: string | null;
  campaignId: string | null;
  /** The employee to whose family the member belongs. */
  holderId: string | null;
  subscription: Subscription | null;
  /** The number of steps by day. */
  steps: Record<string, number>;
  /** Badges of past events. Those for visits are computed. */
  awards: { stem: string; at: number }[];
  /** Names of prompts that were shown already. Features choose the names. */
  seen: string[];

  /** Fields of the access token that replace the computed ones. Null leaves a field out. */
  claims: JsonRecord;
  /** A claim that the member must settle before using the app. */
  claim: JsonRecord | null;
  /** Whether the account is locked because it is moving to the current platform. */
  locked: boolean;
  migrated: boolean;
  accessTokenSeconds: number;
  refreshTokenSeconds: number;
  familyMemberEntryPoint: boolean;
  usageStatement: { isEnabled: boolean; newFeature: boolean; hasUsageStatement: boolean };
  /** Messages that the app shows one after the other. */
  inAppMessages: Json[];
  /**
   * How long the desk takes to confirm, a changing code is valid, and a partner takes to approve,
   * in seconds.
   */
  streamSeconds: { checkin: number; customCode: number; booking: number };
}

/** The longest first name, last name and name on an invitation. */
export const MAX_NAME_LENGTH = 80;

interface Newcomer {
  id: string;
  handle?: string;
  email: string;
  firstName: string;
  lastName: string;
  /** Without an employer the member belongs to no company. */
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

/** The member's ids in other services. */
export function idsOf({ id }: Pick<Member, 'id'>) {
  const short = id.slice(0, 8);
  return {
    /** The id that members tell at a desk. */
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
