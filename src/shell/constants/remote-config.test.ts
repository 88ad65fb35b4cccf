import { REMOTE_CONFIG } from '.';

const rows = Object.entries(REMOTE_CONFIG);
const camelCase = (key: string) => key.replace(/_(.)/g, (_, letter) => letter.toUpperCase());

test('every setting of the service has a row, and no two share an alias', () => {
  expect(rows).toHaveLength(221);
  expect(new Set(rows.map(([, { alias }]) => alias)).size).toBe(221);
  const kinds = rows.map(([, { value }]) => {
    if (typeof value === 'boolean') return String(value);
    return Array.isArray(value) ? 'list' : typeof value;
  });
  const count = (kind: string) => kinds.filter((each) => each === kind).length;
  expect(['false', 'true', 'number', 'string', 'list', 'object'].map(count)).toEqual([
    143, 15, 24, 9, 4, 26,
  ]);
});

const writtenOut = {
  hwp_recommendation_tag: 'showRecommendationTag',
  virtual_classes_no_plan: 'showVirtualClassesNoPlan',
  virtual_classes: 'showVirtualClasses',
  new_search: 'showNewSearch',
  new_gym_profile: 'showNewGymProfile',
  new_home_favorites: 'showNewFavoritesInHome',
  new_home_booking: 'showNewBookingInHome',
  gym_without_plan: 'showGymWithoutPlan',
  virtual_classes_banner: 'showVirtualClassesBanner',
  vantora_w: 'showVantoraWBanner',
  vantora_w_share_button: 'showVantoraWShareButtonBanner',
  vantora_wellness_hwp: 'showVantoraWellnessHwp',
  vantora_wellness_hwp_name_app: 'showVantoraWHwpNameApp',
  vantora_wellness_hwp_action: 'showVantoraWHwpAction',
  personal_trainer: 'showPersonalTrainer',
  gym_search_alert: 'showGymSearchAlert',
  search_without_plan: 'showSearchWithoutPlan',
  signup_app_webview: 'signUpAppWebview',
  modal_feedback: 'showModalFeedback',
  home_checkin_limit_consult: 'homeCheckInLimitConsult',
  vantora_birthday_event_br: 'vantoraBirthdayEventBR',
  enabled_partner_page_product_restrictions: 'enablePartnerPageProductRestrictions',
  enable_similar_partners_llm: 'enableSimilarPartnersLLM',
  remove_values_explore_plans_filter: 'enableRemoveValuesExplorePlansFilter',
  cib_enable_new_checkin_attendance: 'enableNewCheckinAttendance',
  enable_planid_entitytype_autocomplete: 'enableExploreAutocompleteFilters',
  enable_checkin_walkin_peak_hours_feedback: 'enableCheckInWalkinPeakHoursFeedback',
  min_ios_version: 'miniOSVersion',
  explore_location_ttl: 'exploreLocationTTL',
  check_in_app_review_time_to_show_bottom_sheet_in_ms: 'checkInAppReviewTimeToShowBottomSheetInMS',
  sse_booking_fallback_pooling_inverval: 'sseBookingFallbackPollingInterval',
  cib_checkin_location_ttl: 'checkInLocationTTL',
  claim_fes_settings: 'claimFESSettings',
};

test('an alias is the camel case of its key, but for those that features know by another name', () => {
  const named = rows.filter(([key, { alias }]) => alias !== camelCase(key));
  expect(Object.fromEntries(named.map(([key, { alias }]) => [key, alias]))).toEqual(writtenOut);
});

test('keys keep the spelling that the service has', () => {
  expect(REMOTE_CONFIG).toMatchObject({
    sse_booking_fallback_pooling_inverval: { alias: 'sseBookingFallbackPollingInterval', value: 0 },
    display_included_in_you_plan_tag_ab: { value: true },
    sync_data_feedback_settings: { value: { syncing_steps_minimum_exibition_time: 2 } },
  });
});
