/*
 * Declares the queries behind the offer button: a partner's minimum plan, and the plans offered to
 * an eligibility type, among which that plan is looked up by id.
 */
import { gql } from '@apollo/client';

gql`
  query partnerMinimumPlan($partnerId: String!) {
    partnerMinimumPlan(partnerId: $partnerId) {
      id
      name
    }
  }
`;

gql`
  query exploreEligibilityOffer($eligibilityType: EligibilityType!) {
    eligibilityOffer(eligibilityType: $eligibilityType) {
      plans {
        id
        currencyId
        name
        color
        isBillable
        freeTrialDays
        totalPriceWithDiscount
        currency {
          suffix
          preffix
        }
      }
    }
  }
`;
