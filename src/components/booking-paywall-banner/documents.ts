import { gql } from '@apollo/client';

gql`
  query bookingPaywallScreen {
    bookingPaywall {
      ... on BookingPaywallQuery { limitReached }
      ... on BookingPaywallQueryError { code }
    }
  }
`;
