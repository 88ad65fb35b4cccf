/*
 * Lists the onboarding screens with the stacks they belong to, the team that owns them and the
 * journey they are part of. Each component is a function around import(), so its module is
 * requested only when that function is called. Shared settings are spread into the entries.
 */
import { JOURNEYS, OWNERS } from '@/components/error-boundary';
import { FIXED_SCREEN_OPTIONS, SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { ScreenEntry } from '@/navigation/screens/entry';

const identity = { teamOwner: OWNERS.Identity, options: FIXED_SCREEN_OPTIONS } as const;
/**
 * Builds on identity, so a change to the owner or options there reaches the claim screens as well.
 */
const claim = { ...identity, stacks: ['start'], journey: JOURNEYS.Claim } as const;

/**
 * The satisfies at the end checks each entry against ScreenEntry but keeps the narrower inferred
 * types, such as the literal screen names.
 */
export const screens = [
  {
    name: 'WalkthroughSteps',
    component: () => import('./walkthrough/walkthrough-screen'),
    ...identity,
    stacks: ['Walkthrough'],
    journey: JOURNEYS.Walkthrough,
  },
  {
    name: 'PreSignIn',
    component: () => import('./signed-out/signed-out-home'),
    ...identity,
    stacks: ['Walkthrough'],
    journey: JOURNEYS.PreSignIn,
  },
  {
    name: 'PreSignInLogin',
    // The same component as PreSignIn under a second name, so that it can slide up in a stack of
    // its own.
    component: () => import('./signed-out/signed-out-home'),
    stacks: ['PreSignInLogin'],
    options: SLIDE_UP_SCREEN_OPTIONS,
    teamOwner: OWNERS.Identity,
    journey: JOURNEYS.PreSignIn,
  },
  {
    name: 'InAppBrowser',
    component: () => import('./signed-out/in-app-browser-screen'),
    ...identity,
    stacks: ['start'],
    journey: JOURNEYS.PreSignIn,
  },
  { name: 'Claim', component: () => import('./claims/claim-screen'), ...claim },
  { name: 'ClaimFeedback', component: () => import('./claims/claim-feedback-screen'), ...claim },
  { name: 'ClaimTerms', component: () => import('./claims/claim-terms-screen'), ...claim },
  {
    name: 'ClaimFES',
    // Here stacks must come after the spread: the later key wins, so ['subscriber'] replaces
    // ['start'] while the journey stays.
    component: () => import('./announcements/claim-fes-screen'),
    ...claim,
    stacks: ['subscriber'],
  },
  {
    name: 'EmailClaimFES',
    component: () => import('./announcements/email-claim-fes-screen'),
    ...claim,
    stacks: ['subscriber'],
  },
  {
    name: 'Settings',
    component: () => import('./settings/settings-screen'),
    stacks: ['everybody'],
    teamOwner: OWNERS.Identity,
    journey: JOURNEYS.Settings,
  },
  {
    name: 'TermsOfUse',
    component: () => import('./settings/terms-of-use-screen'),
    stacks: ['member', 'ineligible'],
    teamOwner: OWNERS.Membership,
    journey: JOURNEYS.Membership,
  },
] satisfies ScreenEntry[];
