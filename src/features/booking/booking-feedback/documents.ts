/*
 * Selects the fields from which restriction feedback takes its words and buttons. A slot
 * restriction has an action and route inside each button, whereas a booking restriction has them
 * on itself and in `secondaryAction`.
 */
import { gql } from '@apollo/client';

gql`
  fragment SlotRestrictionButton on Action {
    label { ...BookingTranslation }
    action
    route { name params }
  }

  fragment SlotRestriction on ClassSlotDetailsRestriction {
    title { ...BookingTranslation }
    description { ...BookingTranslation }
    button { ...SlotRestrictionButton }
    buttonAccessibilityHint { ...BookingTranslation }
    buttonText { ...SlotRestrictionButton }
    buttonTextAccessibilityHint { ...BookingTranslation }
  }

  fragment BookingRestriction on BookingRestriction {
    metadata
    title { ...BookingTranslation }
    message { ...BookingTranslation }
    button { label { ...TextFields } }
    trackEventType
    action
    route
    secondaryAction {
      action
      enabled
      label { ...TextFields }
      route { name params }
    }
  }
`;
