/**
 * Fields shared by the events of the paused plan; the records below spread them first and add
 * their own step, screen and label.
 */
export const BASE = { journey: 'engagement', feature: 'pause_subscription' };

export const RESUME = {
  ...BASE,
  step: 'checkin',
  screen: 'paused_resume_subscription_to_continue',
  label: 'paused_resume_subscription_to_continue',
};

export const SUCCESS = {
  ...BASE,
  step: 'manage_subscription',
  screen: 'resume_scheduled_pause_subscription_success',
  label: 'resume_scheduled_pause_subscription',
};
