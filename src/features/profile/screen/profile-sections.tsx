/*
 * Picks the component for one section of the profile by its GraphQL type name. The title is
 * translated and the position passed on here, so the sections start from the same props. Each case
 * also narrows sectionData to the type that its component expects. A new kind of section therefore
 * needs a case here as well as a fragment in the query.
 */
import { keyedWordsOf } from '@/components/texts';
import { useTranslation } from '@/shell/i18n';
import { ActivatedApps } from '../sections/activated-apps/activated-apps';
import { KestovaAiEntrypoint } from '../sections/assistant/kestova-ai-entrypoint';
import { Badges } from '../sections/badges/badges';
import { ChallengeList } from '../sections/challenges/challenge-list';
import { ClassSchedule } from '../sections/class-schedule/class-schedule';
import { FamilyMembers } from '../sections/family-member/family-members';
import { Favorites } from '../sections/favorites/favorites';
import { RecentActivities } from '../sections/recent-activities/recent-activities';
import { Statistics } from '../sections/statistics/statistics';
import type { Section } from './use-profile-query';

/** Draws a section by its type. Types that this version doesn't know are left out. */
export function ProfileSections({ item, index }: { item: Section; index: number }) {
  const { t } = useTranslation('profile');
  // Stands below the hook, because hooks must run in the same order on each render. It also
  // removes null from the type of sectionData for the cases below.
  if (!item.sectionData) return null;
  const given = { title: keyedWordsOf(t, item.title), position: index };

  switch (item.__typename) {
    case 'StatisticsProfilePerformance':
      return <Statistics {...given} sectionData={item.sectionData} />;
    case 'ClassScheduleProfilePerformance':
      return <ClassSchedule {...given} sectionData={item.sectionData} />;
    case 'FamilyMemberProfilePerformance':
      return <FamilyMembers {...given} sectionData={item.sectionData} />;
    case 'RecentActivitiesProfilePerformance':
      return <RecentActivities {...given} sectionData={item.sectionData} />;
    case 'ListEligibleChallengesProfilePerformance':
      return <ChallengeList {...given} sectionData={item.sectionData} />;
    case 'FavoritesProfilePerformance':
      return <Favorites {...given} sectionData={item.sectionData} />;
    case 'ActivatedAppsProfilePerformance':
      return <ActivatedApps {...given} sectionData={item.sectionData} />;
    // Having data doesn't mean that something is drawn: Badges and KestovaAiEntrypoint make
    // further checks, such as isAvailable, and may return null.
    case 'BadgesProfilePerformance':
      return <Badges {...given} sectionData={item.sectionData} />;
    case 'KestovaAiEntrypointProfilePerformance':
      return <KestovaAiEntrypoint {...given} sectionData={item.sectionData} />;
    default:
      return null;
  }
}
