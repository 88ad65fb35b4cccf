/*
 * Declares the GraphQL fragments for a partner error and its texts, each a key with parameters.
 */
import { gql } from '@apollo/client';

gql`
  fragment PartnerText on Translation {
    key
    params
  }

  fragment PartnerFailure on PartnerError {
    type
    title { ...PartnerText }
    subtitle { ...PartnerText }
    action { ...PartnerText }
  }
`;
