/*
 * Opens the attendance screen with a parameter that tells it which prompt to show. The three links
 * need a member, and what their handlers throw goes to report. Two of them leave a breadcrumb on
 * the way; the ratings link can send an extra event instead.
 */
import { errorReports } from '@/platform/error-reports';
import { whatsNextType } from '@/shell/constants';
import { trackEvent } from '@/shell/reporting';
import { store } from '@/store';
import { featureLink } from './feature-link';

/** Links of notifications that open a prompt on the check-in tab. */
const report = (error: unknown) => {
  errorReports.captureException(error);
};

const leaveTrail = (category: string, data: Record<string, unknown>) =>
  errorReports.addBreadcrumb({ type: 'navigation', message: 'Attendance Page', category, data });

export const decliningUsage = featureLink({
  path: /^\/declining-usage/,
  type: 'declining-usage',
  forPlatformUsers: true,
  visit({ query: { partnerId, variant } }) {
    // Left before the screen opens, so that a failure in opening it is reported with this trail.
    leaveTrail('declining-usage-deeplink', { partnerId, variant });
    return {
      screen: 'Attendance',
      params: { pushDecliningUsage: { partnerId, variant } },
      event: { type: 'DecliningUsage' },
    };
  },
  onError: report,
});

export const whatsNext = featureLink({
  path: /^\/whats-next/,
  type: 'whats-next',
  forPlatformUsers: true,
  visit() {
    const entryType = whatsNextType.PUSH;
    leaveTrail('whats-next-deeplink', { entryType });
    return {
      screen: 'Attendance',
      params: { pushWhatsNext: { entryType } },
      event: { type: 'WhatsNext' },
    };
  },
  onError: report,
});

export const ratings = featureLink({
  path: /^\/ratings/,
  type: 'ratings',
  forPlatformUsers: true,
  // Runs before the membership check, so while the setting is on, links that open nothing are
  // tracked too.
  before({ query }) {
    if (!store.getState().config.enableRatingsObservabilityTracking) return;
    trackEvent('ratings_deeplink_observability', {
      step: 'deeplink_ratings',
      type: 'success',
      devCode: 'A',
      version: 'v1',
      ...query,
    });
  },
  visit({ query: { partnerId, productId, transactionalId } }) {
    // The two optional ids are left out when they are missing or empty, so the screen gets no keys
    // without a value.
    const pushPartnerDetails = {
      partnerId,
      ...(productId && { productId }),
      ...(transactionalId && { transactionalId }),
    };
    // Without a partnerId no screen opens, but the event is still sent.
    return {
      screen: 'Attendance',
      params: partnerId ? { pushPartnerDetails } : undefined,
      event: { type: 'ratings' },
    };
  },
  onError: report,
});
