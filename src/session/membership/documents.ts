/*
 * Declares the account status query; an answer without a boolean hasPlan counts as unknown.
 */
import { gql } from '@apollo/client';

gql`
  query GetUserAccountStatus {
    user {
      id
      hasAssociation
      hasPlan
    }
  }
`;
