/*
 * Builds the members that exist at the start, in the shape of `Member`. `seedMembers` describes
 * each person briefly, `createMember` derives the user record and token claims from that, and
 * `orderOf` adds the order and plan details if there is a plan. Dates are counted back from the
 * moment of the call, and order ids are random, so two calls give different data.
 */
import type { JsonRecord } from '../json';
import { currency, findPlan, priceText } from '../world/plans';
import type { Member } from './member';

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const dayMs = 86_400_000;

function daysAgo(days: number): string {
  return new Date(Date.now() - days * dayMs).toISOString();
}

/**
 * Returns both fields together because `createMember` spreads them over a user, so that the order
 * and the plan details name the same plan. An unknown id throws here instead of leaving a member
 * with half a plan.
 */
export function orderOf(planId: string): Pick<JsonRecord, 'orders' | 'planInformation'> {
  const plan = findPlan(planId);
  if (!plan) throw new Error(`There is no plan "${planId}".`);
  return {
    orders: [{ id: `order-${crypto.randomUUID().slice(0, 8)}`, planId }],
    planInformation: {
      id: plan.id,
      title: plan.name,
      price: plan.price,
      formattedPrice: priceText(plan.price),
      currencyPreffix: currency.preffix,
      currencySuffix: currency.suffix,
      status: 'ACTIVE',
      membershipFormRequestUrl: null,
      inTrialPeriod: false,
      eligibilityType: 'ASSOCIATE',
      isFamilyMember: false,
    },
  };
}

interface Person {
  email: string;
  firstName: string;
  lastName: string;
  /**
   * Its first eight characters also go into other ids: `a1f7c3d8-…` gives `KVA1F7C3D8` and
   * `membership-a1f7c3d8`. Two members whose ids start alike would share those.
   */
  id: string;
  /** The employer that offers the service; without one, the member has no association. */
  clientId?: string;
  /**
   * Without it `orders` stays empty and `hasPlan` is false.
   */
  planId?: string;
  /**
   * An ISO time. It also decides the number of check-ins: 27 with a visit, 0 without.
   */
  lastVisit?: string;
  /**
   * Overrides the claim that otherwise follows from the employer: `STANDARD` with one, `NONE`
   * without.
   */
  clientType?: string;
}

export function createMember(person: Person): Member {
  // NFD splits an accented letter into the letter and its mark, and the later `replace` drops only
  // the mark: `Tomás Herrera` becomes `tomas-herrera`. Without it the whole letter would go,
  // leaving `toms-herrera`.
  const slug = `${person.firstName}-${person.lastName}`.toLowerCase().normalize('NFD');
  const associated = person.clientId !== undefined;
  // In `user`, the spread of `orderOf` has to stay below `orders` and `planInformation`, since the
  // later value wins. It replaces `planInformation` as a whole, so with a plan the eligibility
  // there is `ASSOCIATE` even without an employer.
  return {
    email: person.email,
    user: {
      id: person.id,
      vantoraId: `KV${person.id.slice(0, 8).toUpperCase()}`,
      slug: slug.replace(/[^a-z-]/g, ''),
      firstName: person.firstName,
      fullName: `${person.firstName} ${person.lastName}`,
      email: person.email,
      country: 'us',
      providers: ['email'],
      orders: [],
      planInformation: { eligibilityType: associated ? 'ASSOCIATE' : 'NON_EMPLOYEE' },
      companyAssociations: associated
        ? [{ clientId: person.clientId ?? null, countryId: 'us' }]
        : [],
      membership: {
        membershipId: `membership-${person.id.slice(0, 8)}`,
        eligibility: {
          eligibleItemId: `eligible-${person.id.slice(0, 8)}`,
          eligibilityType: associated ? 'ASSOCIATE' : 'NON_EMPLOYEE',
          clientId: person.clientId ?? null,
          formerClientId: null,
          nesCampaignId: null,
        },
      },
      hasPlan: person.planId !== undefined,
      hasAssociation: associated,
      ...(person.planId ? orderOf(person.planId) : {}),
    },
    claims: {
      fid: 'mirel',
      uid: person.id,
      user_id: person.id,
      client_type: person.clientType ?? (associated ? 'STANDARD' : 'NONE'),
      last_checkin_at: person.lastVisit ?? null,
      user_slug: slug.replace(/[^a-z-]/g, ''),
    },
    claim: null,
    locked: false,
    migrated: false,
    accessTokenSeconds: 900,
    refreshTokenSeconds: 30 * 86_400,
    checkInCount: person.lastVisit ? 27 : 0,
    familyMemberEntryPoint: false,
    usageStatement: { isEnabled: false, newFeature: false, hasUsageStatement: false },
    inAppMessages: [],
    streamSeconds: { checkin: 8, customCode: 30, booking: 3 },
  };
}

const restDayIdeas: JsonRecord = {
  id: 'rest-day-ideas',
  type: 'bottom_sheet_gate',
  placement: 'Profile',
  title: 'Rest days count too',
  text: 'Three short stretches for the day after. No mat needed.',
  button: 'Show me',
  link: 'vantora://explore',
};

/**
 * `as const` makes the names a type, so the compiler demands a story for each. It doesn't check
 * the map in `seedMembers`, where a new name must be added by hand.
 */
export const seededNames = ['sub', 'mem', 'ine', 'nut', 'old'] as const;

/** One line each for the sign-in page, for whoever just wants to look around. */
export const stories: Record<(typeof seededNames)[number], string> = {
  sub: 'Member with a plan, at the gym three days ago',
  mem: 'Employer joined, no plan yet',
  ine: 'No employer, no plan',
  nut: 'Nutrition apps only',
  old: 'Still on the older platform',
};

export function seedMembers(): Map<string, Member> {
  const old = createMember({
    email: 'old@kestova.test',
    firstName: 'Helen',
    lastName: 'Doyle',
    id: 'e5c0a7d2-4b1f-4f6e-9a83-7d2c61b0f945',
    clientId: 'harbour-rail',
    planId: 'plan-flow',
    lastVisit: daysAgo(12),
  });
  // Built ahead of the map, like `old`, because its entry there changes a field of the finished
  // member.
  const sub = createMember({
    email: 'sub@kestova.test',
    firstName: 'Nora',
    lastName: 'Lindqvist',
    id: 'a1f7c3d8-52e4-4c0b-8f19-3b6d90e2a714',
    clientId: 'harbour-rail',
    planId: 'plan-peak',
    lastVisit: daysAgo(3),
  });
  // The keys are the short names from `seededNames`. For `old` the claims are spread first, so
  // that `uid`, `user_id` and the others stay and only `fid` changes from `mirel` to `core`, next
  // to the added `unique_token`.
  return new Map<string, Member>([
    ['sub', { ...sub, inAppMessages: [restDayIdeas] }],
    [
      'mem',
      createMember({
        email: 'mem@kestova.test',
        firstName: 'Tomás',
        lastName: 'Herrera',
        id: 'b2e8d4c9-63f5-4d1c-9a2a-4c7ea1f3b825',
        clientId: 'orchard-software',
      }),
    ],
    [
      'ine',
      createMember({
        email: 'ine@kestova.test',
        firstName: 'Priya',
        lastName: 'Raman',
        id: 'c3f9e5da-7406-4e2d-8b3b-5d8fb204c936',
      }),
    ],
    [
      'nut',
      createMember({
        email: 'nut@kestova.test',
        firstName: 'Jonas',
        lastName: 'Weber',
        id: 'd4a0f6eb-8517-4f3e-9c4c-6e90c315da47',
        clientId: 'orchard-software',
        planId: 'plan-stride',
        lastVisit: daysAgo(1),
        clientType: 'NUTRITION_EXCLUSIVE',
      }),
    ],
    ['old', { ...old, claims: { ...old.claims, fid: 'core', unique_token: 480217 } }],
  ]);
}
