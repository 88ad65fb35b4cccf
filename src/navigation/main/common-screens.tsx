import { SLIDE_UP_SCREEN_OPTIONS } from '@/components/stack';
import type { RouteName } from '../routes';
import { screensOf } from '../screens';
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

// Both are called as the app loads. They look like components, whose memory only a render has, so the
// compiler is told to leave them alone.

/** Messages and questions that can come up anywhere in the signed-in app. */
export function CommonModalBasedScreens({ Group, Screen }: typeof RootStack) {
  'use no memo';
  return <Group screenOptions={SLIDE_UP_SCREEN_OPTIONS}>{screensOf({ Screen }, modalNames)}</Group>;
}

/** Screens that every kind of member can open. */
export function CommonScreens({ Group, Screen }: typeof RootStack) {
  'use no memo';
  return (
    <Group>
      {screensOf({ Screen }, names)}
      {screensOf({ Screen }, ['BadgesList'], { animationTypeForReplace: 'pop' })}
      {screensOf({ Screen }, ['BadgeDetails'])}
    </Group>
  );
}
