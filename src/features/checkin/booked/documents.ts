/*
 * Defines the mutation that checks in a booking and answers with either the result or an error.
 */
import { gql } from '@apollo/client';

gql`
  mutation checkInBooking($input: CheckInBookingInput!) {
    checkInBooking(input: $input) {
      ...checkInBookingResult
      ...CheckInError
    }
  }

  fragment checkInBookingResult on CheckInBooking {
    localNotifications { ...CheckInNotification }
    partner { id logo name }
    product { name id }
  }
`;
