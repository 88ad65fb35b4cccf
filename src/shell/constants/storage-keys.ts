/**
 * What the fast store holds of the member who is signed in. It is put away when they leave, and given
 * back when they return.
 */
const ofMember = {
  WHATS_NEXT_CHECKINS_DATES: 'WHATS_NEXT_CHECKINS_DATES',
  FAMILY_MEMBER_NOTIFICATION: 'FAMILY_MEMBER_NOTIFICATION',
  LAST_CHALLENGE_PERMISSION_PROMPT: 'LAST_CHALLENGE_PERMISSION_PROMPT',
  LAST_DOWNLOAD_GOOGLE_FIT_PROMPT: 'LAST_DOWNLOAD_GOOGLE_FIT_PROMPT',
  FM_DOT_NOTIFICATION_PROFILE: 'FM_DOT_NOTIFICATION_PROFILE',
  FM_DOT_NOTIFICATION_SETTINGS: 'FM_DOT_NOTIFICATION_SETTINGS',
  FM_DOT_NOTIFICATION_SECTION: 'FM_DOT_NOTIFICATION_SECTION',
  ENTRY_POINT_INDICATORS_ACK: 'ENTRY_POINT_INDICATORS_ACK',
  IN_APP_MESSAGES_FETCH_UNTIL_DATE: 'IN_APP_MESSAGES_FETCH_UNTIL_DATE',
  REPURCHASE_SHORTCUT_LAST_VIEW_DATE: '@STORAGE/REPURCHASE_SHORTCUT_LAST_VIEW_DATE',
  /** Explore's memory of the partner last opened. */
  SIMILAR_PARTNER: 'explore_similar_partner_clicked',
} as const;

/** What is removed when they leave, for good. */
const ofSession = {
  PREVIOUS_HEALTH_DATA: 'PREVIOUS_HEALTH_DATA',
  NEED_MIREL_STACK_REMOUNT: 'NEED_MIREL_STACK_REMOUNT',
  GOOGLE_USER_ACCOUNT: 'GOOGLE_USER_ACCOUNT',
  LAST_EXPORT_LEADERBOARD: 'LAST_EXPORT_LEADERBOARD',
  SERVICE_PAGE_OPENED_AT: 'SERVICE_PAGE_OPENED_AT',
} as const;

/** What it holds of the phone, or of several members under their ids. It outlives a sign-out. */
const ofPhone = {
  FAMILY_MEMBER_WIDGET: 'FAMILY_MEMBER_WIDGET',
  SHOW_HEALTH_DATA_PERMISSION_NOTICE: '@show_health_data_permission_notice',
  ALLOWED_ASK_FOR_PERMISSION: '@allowed_ask_for_permission',
  /** The id of the member for whom the two flags above count. */
  HEALTH_DATA_CONSENT_MEMBER: 'HEALTH_DATA_CONSENT_MEMBER',
  LAST_SAVE_HEALTH_DATA_ON_BOOT: 'LAST_SAVE_HEALTH_DATA_ON_BOOT',
  PUSH_NOTIFICATION_TOKEN_ID: '@push_notification_token_id',
  CURRENT_PUSH_NOTIFICATION_TOKEN: 'CURRENT_PUSH_NOTIFICATION_TOKEN',
  PUSH_NOTIFICATION_TOKEN_CHANGED: 'PUSH_NOTIFICATION_TOKEN_CHANGED',
  /** The entries in the phone's calendar stay as well. */
  BOOKING_CALENDAR_EVENT_IDS: '@booking_reminder_ids',
  CHECK_IN_REQUIREMENTS_PARTNERS_FULFILLED_IDS: 'CHECK_IN_REQUIREMENTS_PARTNERS_FULFILLED_IDS',
  LAST_MIN_APP_VERSION_CONFIG_FETCH: 'LAST_MIN_APP_VERSION_CONFIG_FETCH',
  STORE_REVIEW_LAST_REQUEST_DATE: '@store_review_last_request_date',
  STORIES_COUNT: '@STORAGE/COUNT_STORIES_DORVEN',
  LAST_VALID_LATITUDE: 'last_valid_position_lat',
  LAST_VALID_LONGITUDE: 'last_valid_position_long',
  CONSENT_ID: 'OTConsentId',
  SIGN_OUT_OF_SESSION: 'SIGN_OUT_OF_SESSION',
  COOKIES_LEFT_BY_SIGN_OUT: 'COOKIES_LEFT_BY_SIGN_OUT',
  OPEN_SIGN_IN: 'OPEN_SIGN_IN',
  MEMBERS_PUT_AWAY: 'MEMBERS_PUT_AWAY',
  NOTIFICATIONS_SET_ASIDE: 'NOTIFICATIONS_SET_ASIDE',
  GYM_TIME_ZONE: 'GYM_TIME_ZONE',
} as const;

/** The facts that features keep in the fast store, so that all of them use the same key. */
export const StorageKeysDictionary = { ...ofMember, ...ofSession, ...ofPhone } as const;

export const MEMBER_STORAGE_KEYS = Object.values(ofMember);
export const SESSION_STORAGE_KEYS = Object.values(ofSession);

/** The fast store takes no other key, so a new one has to say above whose it is. */
export type StorageKey =
  | (typeof StorageKeysDictionary)[keyof typeof StorageKeysDictionary]
  | `@explore_autocomplete_recents_${string}`
  | `has${string}MigratedFromLegacyStorage`;
