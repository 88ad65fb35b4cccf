/*
 * Turns two lists of route names into two groups of the root stack: one that slides up over the
 * rest, and one with the stack's usual options. Both are plain functions to call with the stack,
 * not components to render, because React Navigation takes only its own groups, screens and
 * fragments as children of a navigator.
 */
import type { RouteName } from '../routes';
import { screensOf } from '../screens';
import { SLIDE_UP_SCREEN_OPTIONS } from '../stack';
import type { RootStack } from './root-stack-object';

const modalNames: readonly RouteName[] = [
  'FeedbackModal',
  'Feedback',
  'Webview',
  'HealthPermission',
  'JoinChallengeConfirmation',
  'DownloadGoogleFit',
  'LoginGoogleFit',
  'CreateChallengeSuccess',
  'DeleteChallenge',
];

/**
 * `BadgesList` and `BadgeDetails` stay out of this list: the former needs an option of its own.
 */
const names: readonly RouteName[] = [
  'Settings',
  'AppPage',
  'AppGallery',
  'AboutApp',
  'PartnerPage',
  'PartnerProductRestrictions',
  'PartnerRatings',
  'PurchaseDetails',
  'PlansCoverage',
  'ChallengePage',
  'ChallengeListComplete',
  'LeaderboardDetails',
  'CreateChallenge',
  'ChallengeJoinRequests',
  'AboutPartner',
  'PartnerGallery',
  'PartnerOpeningHours',
  'ClassDetails',
  'ClassSchedule',
];

/** Messages and questions that can come up anywhere in the signed-in app. */
export const CommonModalBasedScreens = (stack: typeof RootStack) => (
  <stack.Group screenOptions={SLIDE_UP_SCREEN_OPTIONS}>{screensOf(stack, modalNames)}</stack.Group>
);

/** Screens that every kind of member can open. */
export const CommonScreens = (stack: typeof RootStack) => (
  <stack.Group>
    {screensOf(stack, names)}
    {screensOf(stack, ['BadgesList'], { animationTypeForReplace: 'pop' })}
    {screensOf(stack, ['BadgeDetails'])}
  </stack.Group>
);
