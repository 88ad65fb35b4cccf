/*
 * Declares the query for the three flags that useUsageStatement judges.
 */
import { gql } from '@apollo/client';

gql`
  query usageStatementFeature {
    usageStatementFeature {
      isEnabled
      newFeature
      hasUsageStatement
    }
  }
`;
