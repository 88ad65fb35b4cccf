import type { ConfigRow, ConfigValue } from './config-row';

const GOOGLE_FIT_STORE_PAGE =
  'https://play.google.com/store/apps/details?id=com.google.android.apps.fitness';

export const individualChallenges = {
  default_metric_id: '868dbb84-651a-4ab6-a301-65100a247e81',
  default_theme_id: 'b3ca9d93-0edc-4fb5-b2db-b2b0b4ad6cd1',
  durations: [7, 15, 30],
  recommended_duration_index: 1,
  maximum_custom_duration: 30,
  create_challenge_cover_image: 'https://challenge-assets.kestova.example/images/points/cover.png',
  default_start_date_offset: 1,
  challenge_types: [
    { type: 'SOLO_WITH_GOAL', default_daily_goal: 5000 },
    { type: 'GROUP_NO_GOAL', default_daily_goal: 0 },
  ],
  multipliers: { check_ins: 5000, steps: 1 },
};

/**
 * Numbers, texts, lists and records. The members of a record that is empty here come from the
 * service only.
 */
export const settings = {
  min_app_version: { alias: 'minAppVersion', value: 0 },
  explore_calendar_number_of_days: { alias: 'exploreCalendarNumberOfDays', value: 15 },
  class_schedule_calendar_number_of_days: { alias: 'classScheduleCalendarNumberOfDays', value: 15 },
  min_ios_version: { alias: 'miniOSVersion', value: 11 },
  min_android_version: { alias: 'minAndroidVersion', value: 5 },
  explore_watch_position_interval: { alias: 'exploreWatchPositionInterval', value: 2000 },
  whats_next_recommendation_radius: { alias: 'whatsNextRecommendationRadius', value: 0 },
  payment_failure_feedback_delay: { alias: 'paymentFailureFeedbackDelay', value: 30 },
  payment_failure_feedback_dismiss: { alias: 'paymentFailureFeedbackDismiss', value: 12 },
  explore_number_views_stories: { alias: 'exploreNumberViewsStories', value: 3 },
  explore_story_duration: { alias: 'exploreStoryDuration', value: 8000 },
  repurchase_shortcut_days_of_interval: { alias: 'repurchaseShortcutDaysOfInterval', value: 7 },
  explore_location_ttl: { alias: 'exploreLocationTTL', value: 0 },
  in_app_review_request_period_in_months: { alias: 'inAppReviewRequestPeriodInMonths', value: 6 },
  explore_inactive_days: { alias: 'exploreInactiveDays', value: 7 },
  sse_fallback_polling_interval: { alias: 'sseFallbackPollingInterval', value: 0 },
  sse_booking_fallback_pooling_inverval: { alias: 'sseBookingFallbackPollingInterval', value: 0 },
  selected_activity_tags_limit: { alias: 'selectedActivityTagsLimit', value: 9 },
  similar_partners_days_count: { alias: 'similarPartnersDaysCount', value: 7 },
  store_review_experiment_timeout_in_ms: { alias: 'storeReviewExperimentTimeoutInMs', value: 6500 },
  in_app_messages_processing_delay_ms: { alias: 'inAppMessagesProcessingDelayMs', value: 0 },
  in_app_messages_request_timeout_ms: { alias: 'inAppMessagesRequestTimeoutMs', value: 500 },
  cib_checkin_location_ttl: { alias: 'checkInLocationTTL', value: 1 },
  search_experiment_args: { alias: 'searchExperimentArgs', value: 'control_group' },
  whats_next_experiment: { alias: 'whatsNextExperiment', value: 'baseline' },
  explore_all_plans: { alias: 'exploreAllPlans', value: '' },
  download_google_fit_url: { alias: 'downloadGoogleFitUrl', value: GOOGLE_FIT_STORE_PAGE },
  enable_explore_before_signup: { alias: 'enableExploreBeforeSignup', value: 'off' },
  store_review_experiment_variant: { alias: 'storeReviewExperimentVariant', value: 'checkin' },
  consistent_read_operations: { alias: 'consistentReadOperations', value: [] },
  android_steps_filter_list: {
    alias: 'androidStepsFilterList',
    value: ['user_input', 'debugger', 'stepme', 'devtool'],
  },
  peak_hours_selected_partners: { alias: 'peakHoursSelectedPartners', value: [] },
  in_app_messages_active_screens: {
    alias: 'inAppMessagesActiveScreens',
    value: ['Attendance', 'Explore', 'Profile'],
  },
  profile_sections: { alias: 'profileSections', value: {} },
  stickiness_experiments: { alias: 'stickinessExperiments', value: {} },
  whats_next_recommendation_entity_types: {
    alias: 'whatsNextRecommendationEntityTypes',
    value: {},
  },
  claim_fes_settings: { alias: 'claimFESSettings', value: {} },
  ratings_settings: { alias: 'ratingsSettings', value: {} },
  challenge_settings: { alias: 'challengeSettings', value: { performance_start_position: 0 } },
  individual_challenges_settings: {
    alias: 'individualChallengesSettings',
    value: individualChallenges,
  },
  professional_photos_selected_partners: {
    alias: 'professionalPhotosSelectedPartners',
    value: { partners: [] },
  },
  challenge_leaderboard_complete_settings: {
    alias: 'challengeLeaderboardCompleteSettings',
    value: { per_page: 10 },
  },
  sync_data_feedback_settings: {
    alias: 'syncDataFeedbackSettings',
    value: {
      syncing_steps_minimum_exibition_time: 2,
      updating_steps_minimum_exibition_time: 3,
      refetch_await_time: 1,
      steps_synced_minimum_exibition_time: 5,
      sync_error_minimum_exibition_time: 15,
    },
  },
  manage_participants_settings: {
    alias: 'manageParticipantsSettings',
    value: { requests_limit: 40, requests_offset: 0 },
  },
  profile_challenge_list_settings: {
    alias: 'profileChallengeListSettings',
    value: { max_challenges_size: 3 },
  },
  whats_next_entity_recommendations_for_check_ins: {
    alias: 'whatsNextEntityRecommendationsForCheckIns',
    value: {},
  },
  whats_next_entity_recommendations_for_push_notifications: {
    alias: 'whatsNextEntityRecommendationsForPushNotifications',
    value: {},
  },
  export_leaderboard_settings: {
    alias: 'exportLeaderboardSettings',
    value: { request_timer_minutes: 5 },
  },
  config_rating_activities_search_algo: {
    alias: 'configRatingActivitiesSearchAlgo',
    value: { algorithm: 'levenshtein', threshold: 0.8, ignoreWordOrder: false, sort: 'similarity' },
  },
  ask_health_permissions_settings: {
    alias: 'askHealthPermissionsSettings',
    value: { request_timer_hours: 24 },
  },
  share_challenge_invitation_utm_params: {
    alias: 'shareChallengeInvitationUtmParams',
    value: { utm_source: 'kestova', utm_medium: 'app', utm_campaign: 'challenges' },
  },
  challenge_profile_settings: {
    alias: 'challengeProfileSettings',
    value: {
      participating_max_size: 3,
      next_moves_max_size: 5,
      max_days_diff_for_challenges_ended: 7,
    },
  },
  badges_profile_settings: { alias: 'badgesProfileSettings', value: { max_badges_size: 7 } },
  badges_coming_soon_settings: { alias: 'badgesComingSoonSettings', value: { max_badges_size: 6 } },
} satisfies Record<string, ConfigRow<ConfigValue>>;
