/*
 * Defines the GraphQL fragments for the texts, errors and notifications of a check-in. They build
 * on each other: an error includes its actions, and both take their words from `CheckInText`.
 */
import { gql } from '@apollo/client';

// `handleCheckinErrorAction` reads `urlID`, `navigationMethod` and `route`, so a field dropped
// from the action fragments would send the member to the attendance tab instead.
gql`
  fragment CheckInText on Translation {
    key
    namespace
    params
  }

  fragment CheckInErrorAction on CheckInErrorAction {
    label { ...CheckInText }
    ... on CheckInErrorActionKeycloak { urlID }
    ... on CheckInErrorActionNativeNavigation {
      navigationMethod
      route { name params }
    }
  }

  fragment CheckInError on CheckInError {
    type
    feedbackType
    title { ...CheckInText }
    subtitle { ...CheckInText }
    primaryAction { ...CheckInErrorAction }
    secondaryAction { ...CheckInErrorAction }
    extraEventParams
  }

  fragment CheckInNotificationAction on CheckInNotificationAction {
    label { key params }
    action
    route { name params }
  }

  fragment CheckInNotification on CheckInNotification {
    transactionUid
    productId
    time
    notification {
      title { key params }
      message { key params }
    }
    feedback {
      feedbackType
      title { key params }
      message { key params }
      primaryAction { ...CheckInNotificationAction }
      secondaryAction { ...CheckInNotificationAction }
    }
  }
`;
