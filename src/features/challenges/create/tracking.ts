/**
 * Base parameters for the wizard's events; callers spread them first, so a later key such as
 * screen can override them.
 */
export const defaultEventParams = {
  journey: 'challenges',
  feature: 'create_challenge',
  screen: 'create_challenge',
  label: 'create_challenge',
};
