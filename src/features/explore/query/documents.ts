/*
 * Declares the GraphQL query for the explore widgets and the fragments it is built from. The items
 * of a widget can have different types, so the query spreads a fragment for each, and an item
 * comes back with the fields of the fragment for its type. Query and fragments are tied by name
 * alone, so a rename has to be made in both places. Fragment names must also be unique, because
 * `gql` warns about duplicates.
 */
import { gql } from '@apollo/client';

// `type: component` is an alias: the server's field `component` arrives as `type`.
gql`
  fragment ExploreWidgetAppFieldsV2 on ExploreWidgetAppV2 {
    type: component
    score
    id
    name
    slug
    title
    productPlans
    imageUrl
    isEditorsChoice
    platforms
    categories
    virtual
    attendance
    appUrl
  }
`;

// The entries in `clusterItems` are short forms without a name, so code that needs more can't get
// it from here.
gql`
  fragment ExploreWidgetClusterFieldsV2 on ExploreWidgetClusterV2 {
    id
    name
    description
    entityType
    imageUrl
    layout {
      titleColor
      descriptionColor
      backgroundColor
    }
    filters
    clusterItems {
      id
      slug
      imageUrl
      productPlans
    }
  }
`;

// The map builds its markers from this type. `mapItemsOf` filters by `__typename`, which isn't
// listed because Apollo's cache adds it by default.
gql`
  fragment ExploreWidgetFacilityFieldsV2 on ExploreWidgetFacilityV2 {
    type: component
    score
    id
    name
    productPlans
    imageUrl
    rating
    ratingCount
    tags {
      slug
      translationKey
    }
    workTime
    distance
    location
    timezone
    activities
    attendance
    formattedDistance
    formattedHour
    exclusivity {
      isContractual
    }
  }
`;

// No location is requested, and `mapItemsOf` leaves this type out.
gql`
  fragment ExploreWidgetPersonalTrainerFieldsV2 on ExploreWidgetPersonalTrainerV2 {
    type: component
    score
    id
    name
    productPlans
    imageUrl
    activities
    attendance
  }
`;

// Neither a score nor an image is requested, so code shared with other items can't count on them.
gql`
  fragment ExploreWidgetSlotFieldsV2 on ExploreWidgetSlotV2 {
    type: component
    id
    classId
    name
    productPlans
    distance
    date
    duration
    virtual
    partner
    instructors
    activities
    attendance
    formattedDistance
    formattedHour
    restrictionGroup
  }
`;

// The story has no `id` of its own, just those in `content`. Apollo's default cache key needs one,
// so unless a key is configured the story is stored inside its widget.
gql`
  fragment ExploreWidgetStoryFieldsV2 on ExploreWidgetStoryV2 {
    partnerId
    content {
      id
      name
      url
      collapsedUrl
    }
  }
`;

// The pictures are `bannerUrl` and `iconUrl` here, not `imageUrl` as for apps or facilities.
gql`
  fragment ExploreWidgetDorvenFieldsV2 on ExploreWidgetDorvenV2 {
    type: component
    id
    name
    bannerUrl
    bannerColor
    description
    iconUrl
    slug
    entityType
  }
`;

// Used both directly as a widget item and inside the result list below, so a new field reaches
// both.
gql`
  fragment ExploreWidgetQuerySuggestionFieldsV2 on ExploreWidgetQuerySuggestion {
    id
    name
    score
  }
`;

// `component` keeps its name here and isn't renamed to `type` as in the app fragment, so code that
// reads it has to tell them apart.
gql`
  fragment ExploreWidgetQuerySuggestionResultListFieldsV2 on ExploreWidgetQuerySuggestionResultList {
    id
    title
    component
    entityType
    widgetItems {
      ...ExploreWidgetQuerySuggestionFieldsV2
    }
  }
`;

// The text is `term` and the entity type is `trendingEntityType`, so code that reads `name` or
// `entityType` finds nothing here.
gql`
  fragment ExploreWidgetTrendingSearchFields on ExploreWidgetTrendingSearch {
    id
    term
    count
    trendingEntityType
  }
`;

gql`
  fragment ExploreWidgetSimilarPartnersFields on ExploreWidgetSimilarPartners {
    id
    name
    logo
    photo
    rating
    formattedDistance
  }
`;

// Serves both `ctaWidget` and `ctaButton`, which therefore have the same shape. The label is a key
// with parameters, not a finished text.
gql`
  fragment ExploreWidgetCta on Action {
    label {
      key
      params
    }
    enabled
    action
    type
    route {
      name
      params
    }
  }
`;

// Just `filters` and `origin` are required. The entries of `searchLocation` are numbers and can't
// be null, while those of `visibleMapBounds` are strings. A new variable has to be declared at the
// top and also passed to the field. Fields with the same response name in different item fragments
// need compatible types, or the query is invalid; an alias avoids such a clash.
gql`
  query exploreWidgetsV2(
    $filters: [InputFilterV2!]!
    $dateFilters: [JSONObject!]
    $deviceLocation: DeviceLocationV2
    $searchLocation: [Float!]
    $visibleMapBounds: [String]
    $searchQuery: String
    $radius: Int
    $entityType: EntityType
    $origin: ExploreRequestOrigin!
    $metadata: ExploreInputMetadata
    $lastVisitedPartnerID: String
  ) {
    exploreWidgetsV2(
      filters: $filters
      dateFilters: $dateFilters
      deviceLocation: $deviceLocation
      searchLocation: $searchLocation
      visibleMapBounds: $visibleMapBounds
      searchQuery: $searchQuery
      radius: $radius
      entityType: $entityType
      origin: $origin
      metadata: $metadata
      lastVisitedPartnerID: $lastVisitedPartnerID
    ) {
      metadata {
        selectedPlan
        searchRadius {
          value
          formattedValue
        }
        enableMapFloatButton
        searchId
        searchExpandedId
        searchRecommendedId
      }
      widgets {
        id
        metadata {
          attempt
          searchId
          searchExpandedId
          searchRecommendedId
          searchClusterIds
        }
        showRating
        showMinimumPlanTag
        title
        description
        component
        size {
          rows
          columns
        }
        widgetItems {
          ...ExploreWidgetAppFieldsV2
          ...ExploreWidgetClusterFieldsV2
          ...ExploreWidgetFacilityFieldsV2
          ...ExploreWidgetPersonalTrainerFieldsV2
          ...ExploreWidgetSlotFieldsV2
          ...ExploreWidgetStoryFieldsV2
          ...ExploreWidgetDorvenFieldsV2
          ...ExploreWidgetQuerySuggestionFieldsV2
          ...ExploreWidgetQuerySuggestionResultListFieldsV2
          ...ExploreWidgetTrendingSearchFields
          ...ExploreWidgetSimilarPartnersFields
        }
        referencePartner {
          id
          name
        }
        filters
        entityType
        hasMapImage
        icon
        enableRatingFallback
        ctaWidget {
          ...ExploreWidgetCta
        }
        ctaButton {
          ...ExploreWidgetCta
        }
      }
    }
  }
`;
