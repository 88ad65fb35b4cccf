/*
 * Declares the class details query whose answer is a union: either the details or an error that
 * brings its own texts as translation keys.
 */
import { gql } from '@apollo/client';

gql`
  query classDetails($classId: Int!, $partnerId: String!) {
    classDetails(classId: $classId, partnerId: $partnerId) {
      ... on ClassDetails {
        description
        howToPrepare { sessionTitle { params key } description }
      }
      ... on ClassError {
        type
        title { params key }
        subtitle { params key }
        action { params key }
      }
    }
  }
`;
