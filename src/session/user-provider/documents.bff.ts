/*
 * Declares the older platform's profile query, which has `vantora_id` where the other has
 * `vantoraId`.
 */
import { gql } from '@apollo/client';

gql`
  query userProvider {
    user {
      first_name
      fullName
      vantora_id
      companyId
      plan {
        gymProductId
        title
        unlimited
        copayment
      }
      slug
      email
      country
      providers
    }
  }
`;
