/*
 * Runs the profile query with variables built from the user's plan and the configuration. The
 * values are read through hooks on each render, and changed variables lead to a new request. The
 * types of the header and the sections are taken from the generated query type, so they follow the
 * query document.
 */
import { useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import { useConfig } from '@/store';
import { ProfilePerformanceDocument, type ProfilePerformanceQuery } from './documents.generated';

type Answer = NonNullable<ProfilePerformanceQuery['profilePerformance']>;
export type Header = Answer['header'];
/**
 * The type of one element of the list: a union whose members are told apart by __typename.
 */
export type Section = Answer['sections'][number];

export function useProfileQuery() {
  const { user } = useUser();
  const settings = useConfig('profileSections');
  const ratingsSettings = useConfig('ratingsSettings');
  const hasCompleteList = useConfig('challengeListComplete');
  const listSettings = useConfig('profileChallengeListSettings');
  const challenges = useConfig('challengeProfileSettings');
  const enableHighlightedChallenge = useConfig('enableHighlightedChallenge');
  const enableChallengeProfileSections = useConfig('enableChallengeProfileSections');
  const enableBadgesCarousel = useConfig('enableBadgesCarousel');
  const badges = useConfig('badgesProfileSettings');
  const consistentReadOperations = useConfig('consistentReadOperations');

  // A cached answer can be shown first while the network is still asked. Missing configuration is
  // evened out below: whole objects become {}, flags become false, and sizes stay undefined. For
  // example, a max_challenges_size of 5 is sent as 5 if hasCompleteList is true, and otherwise as
  // undefined. Without a user, isFamilyMember becomes true.
  return useQuery(ProfilePerformanceDocument, {
    fetchPolicy: 'cache-and-network',
    context: { consistentReadOperations },
    variables: {
      settings: settings ?? {},
      variables: ratingsSettings ?? {},
      // Inverted on purpose: the server sends the family section if this is true, and family
      // members don't get it.
      isFamilyMember: !user?.planInformation?.isFamilyMember,
      maxChallengesSize: hasCompleteList ? listSettings?.max_challenges_size : undefined,
      challengesSettings: {
        enableHighlightedChallenge: Boolean(enableHighlightedChallenge),
        participatingMaxSize: challenges?.participating_max_size,
        maxDaysDiffForChallengesEnded: challenges?.max_days_diff_for_challenges_ended,
        enableChallengeProfileSections: Boolean(enableChallengeProfileSections),
        nextMovesMaxSize: challenges?.next_moves_max_size,
      },
      badgesSettings: {
        enableBadgesCarousel: Boolean(enableBadgesCarousel),
        maxBadgesSize: badges?.max_badges_size,
      },
    },
  });
}
