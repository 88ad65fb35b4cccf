import { gql } from '@apollo/client';

gql`
  query settings {
    settings {
      sections {
        id
        title {
          ...settingsText
        }
        options {
          id
          type
          icon
          label {
            ...settingsText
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

  fragment settingsText on ServerText {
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
`;
