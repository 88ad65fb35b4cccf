/*
 * Declares the query behind the profile: one header and a list of sections, where each kind of
 * section adds its fields through its own fragment. The family fragment is included only if
 * isFamilyMember is true, which is also the one variable that must be given.
 */
import { gql } from '@apollo/client';

gql`
  query profilePerformance(
    $settings: JSONObject
    $variables: JSONObject
    $isFamilyMember: Boolean!
    $maxChallengesSize: Int
    $challengesSettings: JSONObject
    $badgesSettings: JSONObject
  ) @flow(name: "profile") {
    profilePerformance(settings: $settings) {
      header {
        title
        tag {
          textTag { key params }
          events { clickstream { name params } }
        }
        subtitle { key params }
      }
      sections {
        ...StatisticsFragment
        ...ClassScheduleFragment
        ...FavoritesFragment
        ...RecentActivitiesFragment
        ...ActivatedAppsFragment
        ...FamilyMemberFragment @include(if: $isFamilyMember)
        ...EligibleChallengesFragment
        ...KestovaAiEntrypointFragment
        ...BadgesFragment
      }
    }
  }
`;
