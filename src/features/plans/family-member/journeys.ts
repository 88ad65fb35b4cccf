/**
 * Holds the fixed data of both journeys: flag keys, text keys and event parameters. The sheet
 * reads the text keys of `JOURNEYS` and the tracker its `trackerOptions`, both indexed by the
 * journey, so the keys must match `JourneyValues`. Parameters shared within a journey sit in base
 * objects that are spread first, so that a field written after them wins.
 */
export const FAMILY_MEMBER_OPTIMIZELY_FLAG_KEYS = {
  FAMILY_MEMBER: { key: 'enduser__mex__fm_notification_after_purchase' },
  FAMILY_MEMBER_AFTER_BOOKING: {
    key: 'enduser__mex__fm_notification_after_booking',
    variations: { baseline: 'baseline', variant: 'variant' },
    events: {
      pageView: 'mex__fm_after_booking_viewed',
      cancelAction: 'mex__fm_after_booking_dismissed',
      okAction: 'mex__fm_after_booking_accepted',
    },
  },
} as const;

/**
 * The two sources go both into the opened URL and into the event parameters, so the two can be
 * matched.
 */
export const PURCHASE_SOURCE = 'after_purchase_in_app_notification';
export const BOOKING_SOURCE = 'after_booking_in_app_notification';

/**
 * Each view name is the name of the page view and also the `event_wildcard` of the experiment
 * event, so both change together.
 */
const PURCHASE_VIEW = 'PV_modal_search_bring_family_members';
const BOOKING_VIEW = 'PV_modal_bring_your_fm_after_booking';

/**
 * `screen` and `label` are left to the events, because they differ between the view and the
 * buttons.
 */
const afterPurchase = {
  user_status: 'subscriber',
  journey: 'activation',
  step: 'find_a_plan',
  feature: 'family_member',
  source: PURCHASE_SOURCE,
  source_type: 'in_app',
};

/**
 * `screen` holds for the view and the buttons; the experiment event replaces it.
 */
const afterBooking = {
  user_status: 'subscriber',
  journey: 'family_member',
  step: 'purchase_family_member_subscription',
  feature: 'bring_your_fm_after_booking',
  screen: 'bring_your_fm_after_booking',
  eligibility_type: 'ASSOCIATE',
  bottom_sheet_shown: 1,
  source: BOOKING_SOURCE,
  source_type: 'in_app',
};

/**
 * After a booking this is spread behind `afterBooking`, so its `step` wins:
 * `purchase_fm_subscription` instead of `purchase_family_member_subscription`. The tracker also
 * uses `action` as the event's name.
 */
const experimentView = {
  action: 'mex_experiment_event',
  type_of_action: 'pageview',
  step: 'purchase_fm_subscription',
};

export const baseExperimentEvent = {
  ...experimentView,
  user_status: 'subscriber',
  journey: 'family_member',
  feature: 'family_member',
  screen: 'explore_initial_page',
  label: 'explore_initial_page',
  event_wildcard: PURCHASE_VIEW,
  source: 'app',
};

/**
 * Both entries need the same shape, because the sheet and the tracker read them without asking
 * which journey it is. The texts are keys of the `family_member` namespace.
 */
export const JOURNEYS = {
  FAMILY_MEMBER: {
    title: 'trigger.title',
    description: 'trigger.description',
    closeButtonAriaLabel: 'accessiblity.trigger.action_button',
    trackerOptions: {
      actions: {
        pageView: PURCHASE_VIEW,
        closeButton: 'close_button',
        okButton: 'search_add_family_member',
      },
      baseEventConfig: {
        ...afterPurchase,
        action: PURCHASE_VIEW,
        type_of_action: 'pageview',
        screen: 'explore_initial_page',
        label: 'explore_initial_page',
      },
      actionEventParams: {
        ...afterPurchase,
        action: 'clickstream',
        type_of_action: 'clickstream',
        screen: 'modal_search_bring_family_members',
        label: 'modal_search_bring_family_members',
      },
      experimentEvent: baseExperimentEvent,
    },
  },
  FAMILY_MEMBER_AFTER_BOOKING: {
    title: 'notification_after_booking.title',
    description: 'notification_after_booking.description_add',
    closeButtonAriaLabel: 'accessibility.notification_after_booking.button',
    trackerOptions: {
      actions: {
        pageView: BOOKING_VIEW,
        closeButton: 'dismiss_bottom_sheet__after_booking',
        okButton: 'add_family_member_after_booking',
      },
      baseEventConfig: { ...afterBooking, type_of_action: 'pageview', label: 'booking_complete' },
      actionEventParams: {
        ...afterBooking,
        action: 'dismiss_bottom_sheet',
        type_of_action: 'clickstream',
        label: 'bring_your_fm_after_booking',
      },
      experimentEvent: {
        ...afterBooking,
        ...experimentView,
        screen: 'modal_bring_your_fm_after_booking',
        label: 'PV_booking_complete',
        event_wildcard: BOOKING_VIEW,
      },
    },
  },
};
