/*
 * Declares the query that turns an activation key into a link; origin is optional.
 */
import { gql } from '@apollo/client';

gql`
  query appActivationLink($activationKey: String!, $origin: String) {
    appActivationLink(activationKey: $activationKey, origin: $origin) {
      url
    }
  }
`;
