/*
 * Opens the badge list, or the details of one badge, for links followed by members of the
 * platform.
 */
import { isUuid } from '@/shell/helpers';
import { featureLink, reportAs } from './feature-link';

export const badgeDetails = featureLink({
  path: /^\/badge-details/,
  type: 'badge-details',
  forPlatformUsers: true,
  // An id that is no UUID gives undefined, so no screen opens and no event is sent.
  visit: ({ query: { id: badgeId } }) =>
    isUuid(badgeId)
      ? { screen: 'BadgeDetails', params: { badgeId }, event: { type: 'badge_details', badgeId } }
      : undefined,
  onError: reportAs('Badge Details deeplink service error.'),
});

export const badgesList = featureLink({
  path: /^\/badges-list/,
  type: 'badges-list',
  forPlatformUsers: true,
  visit: () => ({ screen: 'BadgesList', params: {}, event: { type: 'badges_list' } }),
  onError: reportAs('Badges list deeplink service error.'),
});
