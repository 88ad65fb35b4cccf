/*
 * Declares the query for a partner's opening hours. A day's schedule is either a status with a
 * label or a list of hour ranges, and a failure can replace the whole answer.
 */
import { gql } from '@apollo/client';

gql`
  fragment PartnerScheduleDay on PartnerOpeningDay {
    weekday { ...PartnerText }
    role
    schedule {
      ... on OpeningHourStatus {
        label { ...PartnerText }
      }
      ... on OpeningHoursRange {
        range { openHour closeHour }
      }
    }
  }

  query openingHours($id: String!) {
    partnerOpeningHours(id: $id) {
      ... on PartnerOpeningHours {
        title { ...PartnerText }
        content { ...PartnerScheduleDay }
        disclaimer { ...PartnerText }
      }
      ...PartnerFailure
    }
  }
`;
