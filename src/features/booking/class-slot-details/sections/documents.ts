/*
 * Declares the GraphQL fragments for the sections of a class's details. The top fragment spreads
 * one fragment for each kind of section, so an item brings just the fields of its own type. The
 * section components use generated types named after these fragments, so a change here changes
 * their props too.
 */
import { gql } from '@apollo/client';

// The banners are fetched only if `$enableClassSlotDetailsBannersSection` is true, so an operation
// that uses the top fragment must declare that variable. The alias in the product restrictions
// means that their highlight arrives as `productRestrictionsSectionHighlight`, not as `highlight`.
gql`
  fragment ClassSlotDetailsSectionsFragment on ClassSlotDetails {
    sections {
      trackData { params }
      items {
        ...HighlightSectionFields
        ...CollapsableSection
        ...MapSectionFields
        ...ActionSectionFields
        ...ProductRestrictionsSection
        ...BannerSectionFields @include(if: $enableClassSlotDetailsBannersSection)
      }
    }
  }

  fragment HighlightSectionFields on ClassSlotDetailsHighlightSection {
    items { icon label { ...TextFields } }
    tag { label { ...TextFields } variant }
    addToCalendarAction { ...SlotAction }
  }

  fragment CollapsableSection on ClassSlotDetailsCollapsableSection {
    title { ...TextFields }
    highlight { ...TextFields }
    description { ...TextFields }
    readLessMessageKey { ...TextFields }
    readMoreMessageKey { ...TextFields }
    initialExpanded
    trackData { params }
  }

  fragment MapSectionFields on ClassSlotDetailsMapSection {
    title { ...TextFields }
    subtitle { ...TextFields }
    trackData { params }
    bottomSheetParams {
      title { ...TextFields }
      items { type link fullAddress icon label { ...TextFields } }
    }
  }

  fragment ActionSectionFields on ClassSlotDetailsActionSection {
    title { ...TextFields }
    highlight { ...TextFields }
    action { ...SlotAction }
  }

  fragment ProductRestrictionsSection on ClassSlotDetailsProductRestrictionsSection {
    title { ...TextFields }
    usageTag { ...TextFields }
    productRestrictionsSectionHighlight: highlight { ...TextFields }
  }

  fragment BannerSectionFields on ClassSlotDetailsBannerSection {
    banners {
      variant
      icon
      message { ...TextFields }
      primaryAction { ...SlotAction }
      secondaryAction { ...SlotAction }
    }
  }
`;
