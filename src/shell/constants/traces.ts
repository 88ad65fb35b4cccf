/** Trace names that one feature starts and another stops. */
export const EXPLORE_TRACE_KEYS = {
  STATIC_MAP_CLICKED: 'explore_static_map_clicked',
  LOAD_MAP_BY_BANNER_V2: 'explore_load_map_by_banner_v2',
  LOAD_MAP_BY_ICON_V2: 'explore_load_map_by_icon_v2',
  LOAD_WIDGETS: 'explore_load_widgets',
  LOAD_MAP_BY_SEARCH_THIS_AREA_V2: 'explore_load_map_by_search_this_area_v2',
  MAP_SEARCH_THIS_AREA_CLICKED: 'explore_map_search_this_area_clicked',
  INITIAL_PAGE: 'explore_initial_page',
  CLEAR_FILTERS: 'explore_clear_filters',
  SEE_ALL_CLICKED: 'explore_see_all_clicked',
  LOCATION_SELECTED: 'explore_location_selected',
  ENTITY_FILTER_CLICKED: 'explore_entity_filter_clicked',
  EXPLORE_DEEPLINK: 'explore_deeplink',
  EXPLORE_TRANSITION_TO_PP: 'explore_transition_to_partner_page',
  EXPLORE_TRANSITION_FROM_PP: 'explore_transition_from_partner_page',
} as const;

export const EXPLORE_TRACES = Object.values(EXPLORE_TRACE_KEYS);

/** Of the explore screen's fades and slides, in milliseconds. */
export const ANIMATION_DURATION = 300;

export const CLASS_SCHEDULE_TRACES = {
  CLASS_SCHEDULE_QUERY: 'class_schedule_query',
  CLASS_SCHEDULE_CLICK_IN_CALENDAR: 'class_schedule_click_in_calendar',
  PARTNER_PAGE_TO_CLASS_SCHEDULE: 'partner_page_to_class_schedule',
} as const;

export const JOIN_CHALLENGE_CONFIRMATION_TRACES = {
  JOIN_CHALLENGE_CONFIRMATION: 'join_challenge_confirmation_screen',
} as const;

export const TRACES = {
  ATTENDANCE_INIT_TO_CHECKIN_CONFIRMED_FULL_DISPLAY:
    'code_cib_attendance_init_to_checkin-confirmed_full_display',
  ATTENDANCE_INIT_TO_FULL_DISPLAY: 'attendance_init_to_full_display',
  BOOKING_CONFIRMED: 'cib_booking_confirmed',
  CANCEL_BOOKING: 'cib_cancel_booking',
  CANCEL_CHECKIN_WALKIN: 'cib_cancel_checkin_walkin',
  CHECKIN_BOOKING_QUERY: 'cib_checkin_booking_query',
  CHECKIN_REQUEST_CHECKIN_BUTTON_PRESS_TO_CHECKIN_CONFIRMED_FULL_DISPLAY:
    'code_cib_checkin-request_checkin-button_press_to_checkin-confirmed_full_display',
  CHECKIN_WALKIN_QUERY: 'cib_checkin_walkin_query',
  CONFIRM_BOOKING_CHECKIN: 'cib_confirm_booking_checkin_button',
  CONFIRM_WALKIN_CHECKIN: 'cib_confirm_walkin_checkin_button',
  FAST_CHECKIN_QUERY: 'cib_fast_checkin_query',
  SHOW_BOOKINGS: 'cib_show_bookings',
  SHOW_CHECKIN_WALKIN_CONFIRM: 'cib_show_checkin_walkin_confirm',
  SHOW_PARTNERS: 'cib_show_partners',
  SHOW_SLOT_DETAIL: 'cib_show_slot_detail',
  PARTNER_SELECTED: 'cib_partner_selected',
  CLASS_SLOT_DETAILS: 'booking_class_slot_details',
  CLASS_SLOT_DETAILS_CONFIRM_BOOKING: 'booking_class_slot_details_confirm_booking',
  CLASS_SLOT_DETAILS_CHECKIN_BOOKING: 'booking_class_slot_details_checkin_booking',
} as const;
