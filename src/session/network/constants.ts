const constants = {
  DEFAULT_REQUESTS_TIMEOUT: 20000,
};

export default constants;

/** Cookies that outlive a clean-up. */
export const PERSISTED_COOKIES: readonly string[] = ['dismiss_cookies'];

export const UTM_SOURCE = 'kestova';
export const UTM_MEDIUM = 'app';
