/*
 * Lays out the profile page and supplies the data of its sections. `profilePerformance` answers
 * with the header and a fixed list of sections that hold little more than a `__typename`. GraphQL
 * uses that name to choose the type whose `sectionData` resolver then fetches the content, so a
 * section's data is worked out only if the app asks for it. A new section therefore needs both an
 * entry in the list and a resolver under the same name.
 */
import type { GatewayContext } from '../../gateways/context';
import type { Resolvers } from '../../gateways/frontdoor.generated';
import { statisticsOf } from '../../world/attendance/visits';
import { familyOf } from '../../world/members/family';
import { fullName, idsOf } from '../../world/members/member';
import { planOf } from '../../world/members/subscription';
import { challengesSection } from './challenges';
import { appsSection, favoritesSection, recentsSection } from './places';
import { scheduleSection } from './schedule';
import { type Shown, t, whenPressed, whenSeen } from './shared';

/**
 * The profile's sections. Their data is resolved by a resolver for each section, which gets its
 * arguments.
 */
const sections: Shown<'ProfileSection'>[] = [
  { __typename: 'StatisticsProfilePerformance', title: t('section.stats.title') },
  { __typename: 'ClassScheduleProfilePerformance', title: t('section.class_schedule.title') },
  { __typename: 'BadgesProfilePerformance', title: t('section.badges.title') },
  {
    __typename: 'ListEligibleChallengesProfilePerformance',
    title: t('section.challenge_list.title'),
  },
  { __typename: 'FavoritesProfilePerformance', title: t('section.favorites.title') },
  { __typename: 'RecentActivitiesProfilePerformance', title: t('section.recents.title') },
  { __typename: 'ActivatedAppsProfilePerformance', title: t('section.activated_apps.title') },
  { __typename: 'FamilyMemberProfilePerformance' },
  { __typename: 'KestovaAiEntrypointProfilePerformance' },
];

/**
 * The header depends on the plan only for its tag. Without a plan the tag says so, and its event
 * carries an undefined `plan_name`.
 */
function header({ world, member }: GatewayContext): Shown<'ProfileHeader'> {
  const planName = planOf(world, member)?.plan.name;
  return {
    title: fullName(member),
    subtitle: t('header.member_id', { id: idsOf(member).vantoraId }),
    tag: {
      textTag: planName ? t('header.plan_tag', { planName }) : t('header.no_plan_tag'),
      events: whenPressed('profile_plan_tag_selected', { plan_name: planName }),
    },
  };
}

/**
 * Serves both the `familyMemberAvailable` query and the profile's family section, so the two agree
 * on the numbers.
 */
function familyPlaces({ world, member }: GatewayContext) {
  // An open invitation takes up a place like a member does: one member and two invitations give 3
  // in use. The free places come from `familyOf` and are not worked out here.
  const { members, invitations, free } = familyOf(world, member);
  return {
    inUse: members.length + invitations.length,
    fmSubscriptionsAvailable: free,
    hasAvailable: free > 0,
  };
}

export const profile: Resolvers = {
  Query: {
    // The list is one constant shared by all requests, so it must not be changed for a single
    // member.
    profilePerformance: (_, __, context) => ({ header: header(context), sections }),
    // Only employees get the numbers. Others get a typed error as data, which the app can tell
    // apart by its `__typename`.
    familyMemberAvailable: (_, __, context) =>
      context.member.eligibility === 'ASSOCIATE'
        ? { __typename: 'FamilyMemberAvailableResponse', ...familyPlaces(context) }
        : { __typename: 'FamilyMemberError', message: 'Only employees can add family members.' },
  },
  StatisticsProfilePerformance: {
    sectionData(_, __, { world, member, language }) {
      // Read once, so that the raw value, the text and the tracking event carry the same count.
      const count = statisticsOf(world, member).checkInCount;
      return {
        checkInCount: {
          rawValue: count,
          // Without grouping, because the app reads the leading digits, and "1,024" would become 1.
          value: count.toLocaleString(language, { useGrouping: false }),
          events: whenPressed('profile_check_in_count_selected'),
        },
        events: whenSeen('PV_profile_stats', { check_in_count: count }),
      };
    },
  },
  ClassScheduleProfilePerformance: { sectionData: (_, __, context) => scheduleSection(context) },
  FavoritesProfilePerformance: { sectionData: (_, __, context) => favoritesSection(context) },
  RecentActivitiesProfilePerformance: { sectionData: (_, __, context) => recentsSection(context) },
  ActivatedAppsProfilePerformance: { sectionData: (_, __, context) => appsSection(context) },
  FamilyMemberProfilePerformance: { sectionData: (_, __, context) => familyPlaces(context) },
  ListEligibleChallengesProfilePerformance: {
    // Both arguments come from the app. `challengesSection` copes with a missing size or settings
    // by setting no limit.
    sectionData: (_, { maxChallengesSize, challengesSettings }, context) =>
      challengesSection(context, maxChallengesSize, challengesSettings),
  },
  KestovaAiEntrypointProfilePerformance: {
    // Any current plan makes the entry point available; `Boolean` keeps the plan itself out of the
    // answer.
    sectionData: (_, __, { world, member }) => ({ isAvailable: Boolean(planOf(world, member)) }),
  },
};
