/*
 * Declares the profile query for members with `isMirel` set; the provider runs the document
 * generated for it. The `vantoraId` key must stay, because `toProfile` and `UserProvider` tell the
 * two kinds of answer apart by it.
 */
import { gql } from '@apollo/client';

gql`
  query userProvider {
    user {
      vantoraId
      firstName
      fullName
      id
      slug
      email
      country
      providers
      orders {
        id
        planId
      }
      planInformation {
        id
        title
        price
        formattedPrice
        currencyPreffix
        currencySuffix
        status
        membershipFormRequestUrl
        inTrialPeriod
        eligibilityType
        isFamilyMember
      }
      companyAssociations {
        clientId
        countryId
      }
      membership {
        membershipId
        eligibility {
          eligibleItemId
          eligibilityType
          formerClientId
          clientId
          nesCampaignId
        }
      }
      hasPlan
      hasAssociation
    }
  }
`;
