/*
 * Declares the query that fetches the paywall's screen and the mutation that orders a checkout.
 * Both answer with a union, so callers must check `__typename` before reading fields: a refusal
 * arrives as an ordinary answer with a `code`, not as a request error. A button's action is a
 * union too, and the fragment selects what the press handler needs for each kind.
 */
import { gql } from '@apollo/client';

gql`
  query bookingPaywallScreen {
    bookingPaywall {
      ... on BookingPaywallQuery {
        limitReached
        screen {
          illustration
          title { value { ...BookingText } }
          description { value { ...BookingText } }
          cards {
            icon
            title { value { ...BookingText } }
            description { value { ...BookingText } }
            button {
              label { value { ...BookingText } accessibilityHint { ...BookingText } }
              action { ...PaywallAction }
              variant
              secondary
            }
          }
        }
      }
      ... on BookingPaywallQueryError { code }
    }
  }

  fragment PaywallAction on BookingPaywallQueryAction {
    ... on BookingPaywallQueryPayment { trackData { name params } }
    ... on BookingPaywallQueryKeycloakAction { urlID trackData { name params } }
    ... on BookingPaywallQueryNavigationAction { methodType screenName params trackData { name params } }
  }

  mutation bookingPaywall($input: BookingPaywallInput!) {
    bookingPaywall(input: $input) {
      ... on BookingPaywallData { url correlationId checkoutId }
      ... on BookingPaywallError { code }
    }
  }
`;
