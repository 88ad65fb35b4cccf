/*
 * Declares the query with which `askService` learns whether a partner's form is needed.
 */
import { gql } from '@apollo/client';

gql`
  query registrationForm($partnerId: String!) {
    registrationForm(partnerId: $partnerId) {
      status
      formUrl
      partnerLegacyId
      kestovaId
    }
  }
`;
