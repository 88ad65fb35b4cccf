/*
 * Declares the query behind the repurchase offer: the user's first name and one plan.
 */
import { gql } from '@apollo/client';

gql`
  query GetRepurchasablePlan {
    user { id firstName }
    repurchasablePlan { id name }
  }
`;
