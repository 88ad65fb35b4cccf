import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { REMOTE_CONFIG } from '.';
import { settings } from './config-settings';
import { switches } from './config-switches';

const SRC = join(__dirname, '../..');

const rows = Object.entries(REMOTE_CONFIG);
const camelCase = (key: string) => key.replace(/_(.)/g, (_, letter) => letter.toUpperCase());

test('no two settings share an alias', () => {
  const aliases = rows.map(([, { alias }]) => alias);
  expect(aliases.filter((alias, index) => aliases.indexOf(alias) !== index)).toEqual([]);
});

test('a setting that no code reads stands in config-unread.ts', () => {
  const sources = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.tsx?$/.test(name) && !/\.(test|generated)\./.test(name))
    .filter((name) => !name.startsWith(relative(SRC, __dirname)))
    .map((name) => readFileSync(join(SRC, name), 'utf8'));
  const words = new Set(sources.flatMap((source) => source.match(/\w+/g) ?? []));
  const read = Object.entries({ ...switches, ...settings });
  const forgotten = read.filter(([key, { alias }]) => !words.has(key) && !words.has(alias));
  expect(forgotten.map(([key]) => key)).toEqual([]);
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
