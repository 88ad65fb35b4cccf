/*
 * Declares the query for the recommended plan: its name, colour and price, its private training
 * allowance and the number of partners found around a location.
 */
import { gql } from '@apollo/client';

// Two fields end up as totalFacilities: the one in bigNumbers is formatted text, the one in search
// a number. The search is limited to one entry because only its totals are read.
gql`
  query getRecommendationScreenOffer(
    $planId: ID!
    $deviceLocation: PlansSummaryGeolocation
    $customLocation: PlansSummaryGeolocation
    $geoBoundingBox: [String!]
    $radius: Int
  ) {
    offer: userOffer {
      id
      plan(id: $planId) {
        id
        name
        color
        quote { currentPrice }
        bigNumbers { totalFacilities: totalGymsFormatted }
        privateRestriction: planRestrictionGroup(uniqueIdentifier: "private") {
          plan { limit frequency }
        }
        search(
          input: {
            entityType: [facility, app]
            limit: 1
            radius: $radius
            deviceLocation: $deviceLocation
            customLocation: $customLocation
            geoBoundingBox: $geoBoundingBox
          }
        ) { totalApps totalFacilities }
      }
    }
  }
`;
