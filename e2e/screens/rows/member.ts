/*
 * Covers the profile, settings, badges, the pages that sell plans, and the messages that report
 * success or failure. Pages of the service itself are recognised by `inPage`, as their text isn't
 * part of the app's own screens, and they are left either by a control in the page or by one of
 * the app. Which visitor opens a route matters: the same link can end in different texts.
 */
import { uuidOf } from '../../../backend/world/random';
import {
  BACK,
  EMPLOYED,
  EVERY_MEMBER,
  FIRST_SCREEN,
  MEMBERS,
  SUBSCRIBERS,
  type Table,
} from '../row';
import { gym } from '../things';

/**
 * Subscribers press a tab to get to the profile and leave by another tab. Members without a plan
 * come by this link and leave with the back button.
 */
const PROFILE = 'vantora://profile';
/**
 * Must match no challenge in the world. Employed members are then told that it isn't available,
 * while `ine` reads that challenges aren't part of the account.
 */
const NO_CHALLENGE = 'vantora://challenge?id=0a1b2c3d-1111-4222-8333-444455556666';
/**
 * This control is in the web page, so it can be found only once the page has loaded. That lets
 * KestovaPlusRecommendation use it for `shows` as well.
 */
const PAGE_BACK = { inPage: 'Back' };

export const member = {
  Profile: [
    {
      visitors: SUBSCRIBERS,
      presses: [{ id: 'TabItem2' }],
      shows: { id: 'profile-check-in-count' },
      leave: { id: 'TabItem0' },
      asks: { needs: ['profilePerformance'], adds: ['familyMemberAvailable'] },
    },
    {
      view: 'without a plan',
      visitors: ['mem', 'ine'],
      link: PROFILE,
      shows: { id: 'profile-check-in-count' },
      leave: BACK,
      asks: { needs: ['profilePerformance'] },
    },
  ],
  Settings: [
    {
      visitors: EVERY_MEMBER,
      link: 'vantora://settings',
      shows: 'Terms of use',
      leave: 'Back',
      asks: { needs: ['settings'] },
    },
  ],
  TermsOfUse: [
    {
      visitors: ['mem', 'ine'],
      // The route takes no parameters, but with neither a link nor presses the row would otherwise
      // name no way to the screen.
      params: () => undefined,
      shows: { inPage: 'Your membership' },
      leave: 'Back',
      asks: { needs: ['/site/terms'] },
    },
  ],
  BadgesList: [
    {
      visitors: MEMBERS,
      link: 'vantora://badges-list',
      shows: { id: 'badges-list' },
      leave: BACK,
      asks: { needs: ['badgesList'] },
    },
  ],
  BadgeDetails: [
    {
      visitors: ['sub'],
      link: `vantora://badge-details?id=${uuidOf('badge/lifetime.10_check_ins')}`,
      shows: /^Earned on/,
      leave: BACK,
      asks: { needs: ['badgeDetails'] },
    },
  ],

  FindAPlan: [
    {
      visitors: ['mem'],
      shows: { inPage: 'See Flow' },
      leave: FIRST_SCREEN,
      asks: {
        needs: ['/action-token/redir'],
        later: ['GetRepurchasablePlan'],
      },
    },
    {
      view: 'without an employer',
      visitors: ['ine'],
      shows: { inPage: 'Plans come with an employer' },
      leave: FIRST_SCREEN,
    },
  ],
  KestovaPlusRecommendation: [
    {
      visitors: ['mem'],
      params: () => ({}),
      shows: PAGE_BACK,
      leave: PAGE_BACK,
      asks: { needs: ['/action-token/redir'] },
    },
  ],
  PlanRecommendation: [
    {
      visitors: ['mem'],
      // The plan's id decides the offer: `plan-flow` must lead to "Get Flow".
      params: () => ({ planId: 'plan-flow' }),
      shows: 'Get Flow',
      leave: /^Close/,
      asks: {
        needs: ['getRecommendationScreenOffer'],
        adds: ['recommendationPreview', 'getUserOfferProductStandard'],
      },
    },
  ],
  PurchaseDetails: [
    {
      visitors: MEMBERS,
      params: () => ({ planId: 'plan-summit' }),
      shows: { inPage: 'Nearest to you' },
      leave: PAGE_BACK,
      asks: { needs: ['/login-actions/action-token'] },
    },
  ],
  PlansCoverage: [
    {
      visitors: MEMBERS,
      // Only the id is passed; the name in `shows` has to come from the page.
      params: () => ({ partnerId: gym.id }),
      shows: { inPage: `Plans for ${gym.name}` },
      leave: PAGE_BACK,
      asks: { needs: ['/action-token/redir'] },
    },
  ],

  Feedback: [
    {
      view: 'without an employer',
      visitors: ['ine'],
      link: NO_CHALLENGE,
      shows: 'Challenges aren’t part of your account',
      leave: 'Got it',
    },
    {
      visitors: EMPLOYED,
      link: NO_CHALLENGE,
      shows: 'This challenge isn’t available',
      leave: 'Got it',
    },
    {
      view: 'on the older platform',
      visitors: ['old'],
      shows: 'Sorry, didn’t see this one coming',
      leave: FIRST_SCREEN,
    },
  ],
  FeedbackModal: [
    {
      visitors: ['sub'],
      // All texts are given here and nothing is asked of the back end. `shows` repeats the title
      // and `leave` the button's text, so they must change together.
      params: () => ({
        feedback: {
          type: 'success',
          title: 'All set',
          description: 'Your changes are saved.',
          buttonText: 'Got it',
        },
      }),
      shows: 'All set',
      leave: 'Got it',
    },
  ],
} satisfies Partial<Table>;
