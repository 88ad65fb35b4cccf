/*
 * Declares the query behind the apps list; both of its lists use one fragment, so the same
 * components can draw either.
 */
import { gql } from '@apollo/client';

gql`
  fragment ListedApp on AppsListApp { id logoUrl mainCategory name slug title }
`;

gql`
  query appsList @flow(name: "apps-list") {
    appsList {
      activatedAppsListTitle { key }
      activated { ...ListedApp }
      listTitle { key }
      nonActivated { ...ListedApp }
      tag { key }
      title { key }
    }
  }
`;
