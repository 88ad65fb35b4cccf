/*
 * Opens the challenge screens for members of the platform. Where a link needs a challenge id, an
 * id that is no UUID leaves params undefined, so featureLink still sends the event but opens
 * nothing.
 */
import { isUuid } from '@/shell/helpers';
import { featureLink, reportAs } from './feature-link';

export const challenge = featureLink({
  path: /^\/challenge/,
  type: 'challenge',
  forPlatformUsers: true,
  // A link with id=abc is therefore tracked without a screen. convertRedirectURL2DeepLink adds
  // kestovaLink to short links for challenges; any non-empty value becomes true here.
  visit: ({ query: { id: challengeId, kestovaLink } }) => ({
    screen: 'ChallengePage',
    params: isUuid(challengeId)
      ? { challengeId, deeplink: true, ...(kestovaLink && { kestovaLink: true }) }
      : undefined,
    event: { type: 'challenge', challengeId },
  }),
  onError: reportAs('Challenge deeplink service error.', {}),
});

export const challengeJoinRequests = featureLink({
  path: /^\/list-challenge-join-requests/,
  type: 'list-challenge-join-requests',
  forPlatformUsers: true,
  visit: ({ query: { id: challengeId } }) => ({
    screen: 'ChallengeJoinRequests',
    params: isUuid(challengeId) ? { challengeId, deeplink: true } : undefined,
    event: { type: 'challenge_join_requests', challengeId },
  }),
  onError: reportAs('Challenge Join Requests deeplink service error.'),
});

/**
 * The pattern of challenge matches this path too; the test of every link expects this handler to
 * win.
 */
export const challengeListComplete = featureLink({
  path: /^\/challenge-list-complete/,
  type: 'challenge-list-complete',
  forPlatformUsers: true,
  // Without a status the list opens with "all"; a given status is passed on as it stands.
  visit: ({ query: { status = 'all' } }) => ({
    screen: 'ChallengeListComplete',
    params: { status },
    event: { type: 'challenge_list_complete', status },
  }),
  onError: reportAs('Challenge List Complete deeplink service error.'),
});

export const createChallenge = featureLink({
  path: /^\/create-challenge/,
  type: 'create-challenge',
  forPlatformUsers: true,
  visit: () => ({
    screen: 'CreateChallenge',
    params: { deeplink: true },
    event: { type: 'create_challenge' },
  }),
  onError: reportAs('Create Challenge deeplink service error.'),
});
