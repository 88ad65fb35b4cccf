/*
 * Declares the query for the fast check-in offer; the components import its generated document and
 * take the type of the sheet's record from the fragment.
 */
import { gql } from '@apollo/client';

gql`
  fragment FastCheckin on AttendanceFastCheckin {
    uniqueAttendanceIdentifier
    locationNeeded
    partner { id type name logo }
    title { ...TabText }
    subtitle { ...TabText }
    class { name id occurDate type slotId instructor }
    type { isVirtual label { ...TabText } }
    today { ...TabText }
    liveTag { ...TabText }
    confirmButton { label { ...TabText } enabled }
  }

  query attendanceFastCheckin { attendanceFastCheckin { ...FastCheckin } }
`;
