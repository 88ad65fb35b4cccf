/*
 * Opens the page of an app or a partner. The slug or id comes from the path, cut off at the query,
 * except on the wellness link, which reads its slug from the query.
 */
import { caughtWord, featureLink } from './feature-link';

/**
 * apps/calm?share_id=3 gives the slug calm and the shareId 3.
 */
export const apps = featureLink({
  path: /\/apps\/(.*)/,
  type: 'apps',
  forPlatformUsers: true,
  visit: (link) => ({
    screen: 'AppPage',
    params: { slug: caughtWord(link), shareId: link.query.share_id, origin: link.query.origin },
  }),
});

/**
 * The slash after the word keeps /partners/ links out of this pattern.
 */
export const partner = featureLink({
  path: /\/partner\/(.*)/,
  type: 'partner',
  forPlatformUsers: true,
  visit: (link) => ({
    screen: 'PartnerPage',
    params: { partnerId: caughtWord(link), tracking: { entryPoint: link.query.origin ?? '' } },
  }),
});

export const partners = featureLink({
  path: /\/partners\/(.*)/,
  type: 'partners',
  forPlatformUsers: true,
  visit: (link) => ({
    screen: 'PartnerPage',
    params: { slug: caughtWord(link), shareId: link.query.share_id },
  }),
});

/**
 * Needs no member, unlike the three above.
 */
export const wellnessPage = featureLink({
  path: /^\/wellness-page/,
  type: 'wellness-page',
  visit: ({ query: { slug, origin = 'deeplink' } }) => ({
    screen: 'AppPage',
    params: { slug, origin },
  }),
});
