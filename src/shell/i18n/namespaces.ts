/** Groups of texts, one or a few for each feature; "code_cross" is shared by all. */
export const namespaces = [
  'apps_list',
  'account_claim_feedback',
  'attendance',
  'settings',
  'profile',
  'challenge',
  'challenge_info',
  'class_schedule',
  'plan_management_app',
  'explore_ux',
  'partner_page',
  'code_cross',
  'partners_profile_mfe',
  'product_restrictions',
  'class_page',
  'subscription_management',
  'family_member',
  'walkin',
  'fes',
  'ratings',
  'stickiness_experiments',
  'booking',
  'walkthrough',
  'sign_up',
  'partner_apps',
  'partner_tags',
  'partner_reviews',
  'user_engagement',
  'badges',
  'badge_info',
  'partner_product_restrictions',
  'partner_activities',
] as const;

export type Namespace = (typeof namespaces)[number];

/** For a name that a server sent; one that the app does not have counts as none. */
export const toNamespace = (name: string | null | undefined): Namespace | undefined =>
  namespaces.find((known) => known === name);
