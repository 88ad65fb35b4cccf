/**
 * Names the performance traces of the health data screens, actions and uploads. `as const` keeps
 * each name a literal type instead of a plain string.
 */
export const HEALTH_DATA_TRACES = {
  HEALTH_DATA: 'health_data_screen',
  SHARE_HEALTH_ACTION: 'share_health_action',
} as const;

export const DOWNLOAD_GOOGLE_FIT_TRACES = {
  GOOGLE_FIT_SCREEN: 'download_google_fit_screen',
  GOOGLE_FIT_ACTION: 'download_google_fit_action',
} as const;

export const LOGIN_GOOGLE_FIT_TRACES = { LOGIN_GOOGLE_FIT: 'login_google_fit_screen' } as const;

export const UPLOAD_TRACES = {
  CHALLENGE_PAGE: 'save_health_data',
  APP_OPENING: 'save_health_data_on_app_opening',
} as const;
