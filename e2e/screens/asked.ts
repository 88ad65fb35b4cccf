import { expect } from '@playwright/test';
import type { Control } from '../support';
import { rows } from '.';
import type { Row } from './row';

/** Operations that the app sends by itself on any screen. Nothing shows if they fail. */
export const BACKGROUND: readonly string[] = [
  // The session and reports
  'userProvider',
  'GetUserAccountStatus',
  'optimizelyUserData',
  'survicateUserData',
  'registerPushNotificationToken',
  'healthDataDateRange',
  'saveHealthData',
  // Offers, banners and hints of many screens, which are left out without an answer
  'bookingPaywallScreen',
  'familyMemberAvailable',
  'familyMemberNewEntryPointAvailability',
  'getRecommendationScreenOffer',
  'getUserOfferProductStandard',
  'NotificationConfig',
  'partnerMinimumPlan',
  'recommendationPreview',
  'usageStatementFeature',
  'userConditions',
  // Operations of Explore, sent before its first visit
  'exploreUserData',
  'plans',
  'exploreFilters',
  'exploreFiltersV2',
  'exploreEligibilityOffer',
  'exploreActivities',
];

export const askedBy = ({ asks }: Row) =>
  [asks?.needs, asks?.adds, asks?.later].flatMap((names) => names ?? []);

export const isFirstScreen = ({ link, params, presses }: Row) => !link && !params && !presses;

/** Fails if an operation was sent that none of the screens so far has in its row. */
export async function expectOnlyKnownOperations(backend: Control, row: Row) {
  async function unknown() {
    const [views, sent] = await Promise.all([backend.log('view'), backend.log('graphql')]);
    // Events that were not sent yet are lost when the app restarts, and late after an outage, so
    // the row's own route is always included.
    const routes = [row.route, ...views.map(({ name }) => name)];
    const seen = rows.filter((one) => routes.includes(one.route) || isFirstScreen(one));
    const known = new Set<unknown>([...BACKGROUND, ...seen.flatMap(askedBy)]);
    return [...new Set(sent.map(({ operation }) => operation))].filter((name) => !known.has(name));
  }
  await expect.poll(unknown, 'operations that no row names under `asks`').toEqual([]);
}
