/*
 * Assembles the remote settings of a showcase run from switches set to true, values with content,
 * experiments, and two entries computed on each call. They are spread into one record in that
 * order, so a key that occurs twice takes its later value. Switches and values are checked against
 * the app's `ConfigKey`, so a key the app doesn't know is a type error. The result is only a base:
 * remote-settings.ts lays the state's flags over it and turns what is not yet a text into one.
 */
import type { ConfigKey } from '../../src/shell/constants';
import { settings } from '../../src/shell/constants/config-settings';
import type { Json, JsonRecord } from '../json';
import { pictures } from '../pictures/names';
import { allPartners } from '../world/catalogue/partners';

/** The newest generation of every feature, as far as they work together. */
// biome-ignore format: a list of words
const switchedOn: ConfigKey[] = [
  // Check-in
  'cib_enable_new_checkin_attendance', 'enable_new_attendance_booking_card',
  'enable_check_in_requirements_validation', 'enable_check_in_walk_in_peak_hours_experience',
  'enable_checkin_walkin_peak_hours_feedback', 'enable_new_product_restrictions_features',
  'enable_new_product_restrictions_feedback', 'enable_new_sse_checkin_custom_code',
  'enable_hiding_longer_integration_code', 'show_attendance_claims_from_background',
  'enable_suspended', 'enable_downgrade_scheduled_from_user_query',
  // Explore
  'enable_new_explore_search', 'enable_explore_cluster_widgets', 'enable_exclusive_partners',
  'enable_exclusive_partners_extended_country_list', 'enable_exclusivity_animated_tag',
  'enable_similar_partners_llm', 'enable_planid_entitytype_autocomplete',
  // Partner page
  'enable_partner_page_rating', 'enable_partner_reviews_page', 'enable_partner_reviews_summary',
  'enable_partner_reviews_list_reviews', 'enable_partner_reviews_report',
  'enable_rating_and_summary_on_partner_page', 'enable_rating_and_summary_feedback',
  'enable_partner_professional_photos', 'enable_partner_peak_hours',
  'enable_partner_gallery_orientation', 'enable_partner_included_in_your_plan_tag',
  'enable_translated_partner_about', 'enable_partner_contact_actions',
  'enable_partner_contact_copy_actions', 'enabled_partner_page_product_restrictions',
  'enable_waze_latitude_and_longitude', 'enable_waze_https_deeplink',
  // Booking
  'enable_class_slot_details_banners_section', 'enable_booking_paywall_from_ftd',
  'enable_booking_paywall_banner', 'enable_booking_paywall_on_restriction',
  'enjoyment_ftd_class_details',
  // Engagement
  'whats_next_v2_enabled', 'enable_ratings_tags', 'enable_select_activities',
  'enable_select_activities_checkin_tab', 'enable_split_declining_usage',
  'enable_in_app_review_flow', 'is_in_app_messages_enabled',
  // Health data
  'enable_sync_data_feedback', 'enable_ask_health_permissions', 'switch_google_fit_account',
  'enable_save_health_data_on_app_opening', 'enable_save_health_data_listener',
  // Challenges
  'challenge_details_v2', 'challenge_page_fragments_enabled', 'challenge_list_complete',
  'challenge_privacy', 'create_individual_driven_challenges', 'invite_individual_driven_challenges',
  'enable_challenge_type_selection', 'enable_manage_participants_requests', 'export_leaderboard',
  'enable_grayscale_challenge_image',
  // Profile, apps and plans
  'enable_highlighted_challenge', 'enable_challenge_profile_sections',
  'enable_profile_plan_tag_click', 'enable_share_badges', 'enable_badge_screenshot_detection',
  'enable_conditional_badges_coming_soon', 'enable_partner_apps_suspended_activate_button',
  'enable_nutrition_exclusive_flow', 'member_highlighted_button',
];

/**
 * `satisfies` checks the keys and that the contents are JSON, and still keeps the exact type of
 * each value. Any key may be left out. A key has to be spelt letter for letter as in `ConfigKey`,
 * since the app looks it up by that name. The contents leave the server as text: 3000 is sent as
 * "3000", and the first entry as '{"per_page":40}'.
 */
const values = {
  challenge_leaderboard_complete_settings: { per_page: 40 },
  ratings_settings: { stimulus: { enable: true } },
  sse_booking_fallback_pooling_inverval: 3000,
  sse_fallback_polling_interval: 5000,
  whats_next_entity_recommendations_for_check_ins: {
    recommendations: [
      { celebration: true, recommendation: true, entity: 'facility' },
      { celebration: true, recommendation: true, entity: 'app' },
    ],
  },
  whats_next_entity_recommendations_for_push_notifications: {
    recommendations: [{ celebration: false, recommendation: true, entity: 'app' }],
  },
  whats_next_recommendation_radius: 5,
} satisfies { [Key in ConfigKey]?: Json };

/**
 * These names are not checked against `ConfigKey`. They must begin with `enduser`, because
 * remote-settings.ts recognises experiments by that alone and would serve any other name as a
 * plain setting. The value is split at "|", so 'variant_a' offers one variation and
 * 'variant_a|variant_b' would offer two.
 */
const experiments = {
  enduser__mex__fm_tag_profile: 'variant_a',
  enduser_similar_partners: 'variant_a',
  enduser_local_trending_searches: 'variant_a',
  enduser_add_planid_entitytype_autocomplete: 'variant_a',
  enduser_explore_query_suggestion: 'variant_a',
  enduser_intent_based_plan_recommendation: 'enable_intent_based_recommendation',
};

/** The remote settings and experiments of `npm start`. */
export function showcaseSettings(origin: string): JsonRecord {
  // The app's own defaults for challenges are kept except for the cover image, which needs the
  // origin of the request to become a complete address. The list of partners further down gets two
  // entries for a partner with busy hours and none for the others, so two such partners among
  // three give four entries.
  const { value: challenges } = settings.individual_challenges_settings;
  return {
    ...Object.fromEntries(switchedOn.map((key) => [key, true])),
    ...values,
    ...experiments,
    individual_challenges_settings: {
      ...challenges,
      create_challenge_cover_image: origin + pictures.banner('trophy'),
    },
    // Contains slugs too, because a page that a link has opened knows only the partner's slug.
    peak_hours_selected_partners: allPartners().flatMap(({ id, slug, busyHours }) =>
      busyHours ? [id, slug] : [],
    ),
  };
}
