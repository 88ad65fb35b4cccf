/*
 * Declares the class details query whose answer has plain fields and no error variant.
 */
import { gql } from '@apollo/client';

gql`
  query classDetails($classId: Int!, $partnerId: String!) {
    classDetails(classId: $classId, partnerId: $partnerId) {
      description
      howToPrepare { sessionTitle description }
    }
  }
`;
