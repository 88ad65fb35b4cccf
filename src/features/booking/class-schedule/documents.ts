/*
 * Declares the queries behind the class schedule: the filter groups, the partner's availability
 * and the classes themselves. The availability answer decides whether the page shows a list or the
 * message that there are no classes. Both queries for a partner accept the device's and the
 * searched location as optional values. The schedule also requires a list of filters, which may be
 * empty but not null, and returns its classes grouped by partner.
 */
import { gql } from '@apollo/client';

gql`
  query exploreClassScheduleFilters @flow(name: "class-schedule") {
    exploreClassScheduleFilters { ...FilterGroupsV2Fields }
  }

  query exploreClassScheduleAvailability(
    $partnerId: String!
    $deviceLocation: DeviceLocationV2
    $searchLocation: [Float!]
  ) @flow(name: "class-schedule") {
    exploreHasClassSchedule(partnerId: $partnerId, deviceLocation: $deviceLocation, searchLocation: $searchLocation) {
      hasBookableClasses
      bookingWindow { opensAt closesAt }
    }
  }

  query exploreClassSchedule(
    $partnerId: String!
    $filters: [ExploreClassScheduleInputFilter!]!
    $deviceLocation: DeviceLocationV2
    $searchLocation: [Float!]
  ) @flow(name: "class-schedule") {
    exploreClassSchedule(partnerId: $partnerId, filters: $filters, deviceLocation: $deviceLocation, searchLocation: $searchLocation) {
      metadata { searchId }
      schedule {
        partner { id title }
        items { ...ScheduledClass }
      }
    }
  }

  fragment ScheduledClass on ExploreClassScheduleItem {
    id
    classId
    name
    productPlans
    duration
    distance
    date
    virtual
    instructors { name isSubstitute }
    activities { id name translationKey }
    restrictionGroup
    availableSpots
    bookingWindow { opensAt closesAt }
    attendance
    isDisabled
    formattedHour
    featureTag { translationKey slug primaryColor parameter }
  }
`;
