/*
 * Declares the two operations of an upload: asking for the date range and saving.
 */
import { gql } from '@apollo/client';

gql`
  query healthDataDateRange @flow(name: "health_data") {
    healthDataDateRange { startDate endDate }
  }

  mutation saveHealthData($input: HealthDataInput!) @flow(name: "health_data") {
    saveHealthData(input: $input) { userId }
  }
`;
