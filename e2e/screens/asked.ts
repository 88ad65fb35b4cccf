import { expect } from '@playwright/test';
import type { Control } from '../support';
import { rows } from '.';
import type { Row } from './row';

/** Asked by the app on its own, over any screen. Nobody waits for them, so a failure shows nothing. */
export const BACKGROUND: readonly string[] = [
  // The session and its reports
  'userProvider',
  'GetUserAccountStatus',
  'optimizelyUserData',
  'survicateUserData',
  'registerPushNotificationToken',
  'healthDataDateRange',
  'saveHealthData',
  // Offers, banners and hints that many screens carry, and leave out without an answer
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
  // Explore's, ahead of its first visit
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

/** Every operation so far is known to a screen that was on show. */
export async function expectOnlyKnownOperations(backend: Control, row: Row) {
  async function unknown() {
    const [views, sent] = await Promise.all([backend.log('view'), backend.log('graphql')]);
    // What analytics has not sent yet is lost when the app restarts, and is late after an outage.
    const routes = [row.route, ...views.map(({ name }) => name)];
    const seen = rows.filter((one) => routes.includes(one.route) || isFirstScreen(one));
    const known = new Set<unknown>([...BACKGROUND, ...seen.flatMap(askedBy)]);
    return [...new Set(sent.map(({ operation }) => operation))].filter((name) => !known.has(name));
  }
  await expect.poll(unknown, 'operations that no row names under `asks`').toEqual([]);
}
