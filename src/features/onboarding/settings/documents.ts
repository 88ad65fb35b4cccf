/*
 * Describes the query for the settings page: sections with a title, and in each the options with
 * their label, icon and action.
 */
import { gql } from '@apollo/client';

// The __typename of an action must stay in the selection, because openerOf switches on it. The
// components import the document and its types from documents.generated.
gql`
  query settings {
    settings {
      sections {
        id
        title {
          __typename
          ... on Translation {
            key
            namespace
            params
          }
          ... on Label {
            value
          }
        }
        options {
          id
          type
          icon
          label {
            __typename
            ... on Translation {
              key
              namespace
              params
            }
            ... on Label {
              value
            }
          }
          action {
            __typename
            ... on SettingsIdentityPage {
              urlId
            }
            ... on SettingsScreen {
              screen
              params
            }
            ... on SettingsWebPage {
              url
            }
          }
        }
      }
    }
  }
`;
