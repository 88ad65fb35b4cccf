import type { ReactElement } from 'react';
import {
  type AccountStatus,
  FIXED_SCREEN_OPTIONS,
  MODAL_PRESENTATION_SCREEN_OPTIONS,
  returnToOpenScreens,
  SCREEN_OPTIONS,
  SLIDE_UP_SCREEN_OPTIONS,
} from '@/components/stack';
import { screenOf, screensOf } from '../screens';
import { SubscriberBottomTabNavigator } from '../tabs';
import { CommonModalBasedScreens, CommonScreens } from './common-screens';
import { RootStack } from './root-stack-object';

const findAPlan = <RootStack.Screen {...screenOf('FindAPlan')} initialParams={{ planId: '' }} />;

const appsOnlyScreens = screensOf(RootStack, ['AppsList'], FIXED_SCREEN_OPTIONS);

const subscriberScreens = (
  <>
    <RootStack.Screen name="Home" component={SubscriberBottomTabNavigator} />
    {screensOf(
      RootStack,
      ['ClaimFES', 'EmailClaimFES', 'CheckInRequirements', 'CheckInRequirementsFeedback'],
      FIXED_SCREEN_OPTIONS,
    )}
    {screensOf(RootStack, ['CheckInActivities', 'CheckInUsage'])}
  </>
);

export const SubscriberModalBasedScreens = (
  <RootStack.Group screenOptions={SLIDE_UP_SCREEN_OPTIONS}>
    {screensOf(RootStack, ['CheckInSteps', 'ChangePlansFeedback', 'PausedPlanFeedbackModal'])}
    {screensOf(RootStack, ['WhatsNext', 'WhatsNextV2', 'DecliningUsage', 'Ratings'], {
      presentation: 'transparentModal',
    })}
    {screensOf(RootStack, [
      'ClassSlotDetails',
      'BookingPaywallFeedback',
      'BookingPaywallCheckoutFeedback',
      'ProductRestrictionsFeedback',
      'PeakOffPeakHoursFeedback',
    ])}
  </RootStack.Group>
);

const memberScreens = (
  <>
    {findAPlan}
    {screensOf(RootStack, ['KestovaPlusRecommendation'])}
    {screensOf(RootStack, ['PlanRecommendation'], MODAL_PRESENTATION_SCREEN_OPTIONS)}
    {screensOf(RootStack, ['Explore', 'TermsOfUse', 'Profile'])}
  </>
);

const MemberModalGroup = (
  <RootStack.Group screenOptions={SLIDE_UP_SCREEN_OPTIONS}>
    {screensOf(RootStack, ['ClassSlotDetails'])}
  </RootStack.Group>
);

const ineligibleScreens = (
  <>
    {findAPlan}
    {screensOf(RootStack, ['TermsOfUse', 'Profile'])}
  </>
);

const commonModalScreens = CommonModalBasedScreens(RootStack);
const commonScreens = CommonScreens(RootStack);

interface ScreenSet {
  /** Screens of another kind of member must not stay in the history. */
  key: string;
  isFor: (status: AccountStatus) => boolean;
  screens: ReactElement | ReactElement[];
}

/** The first that fits the member is shown. */
const screenSets: readonly ScreenSet[] = [
  {
    key: 'apps-exclusive-member',
    isFor: (status) => status.isNutritionExclusiveUser,
    screens: appsOnlyScreens,
  },
  {
    key: 'subscriber',
    isFor: (status) => Boolean(status.hasPlan),
    screens: (
      <>
        {subscriberScreens}
        {SubscriberModalBasedScreens}
      </>
    ),
  },
  {
    key: 'member',
    isFor: (status) => Boolean(status.hasAssociation),
    screens: (
      <>
        {memberScreens}
        {MemberModalGroup}
      </>
    ),
  },
  { key: 'ineligible', isFor: () => true, screens: ineligibleScreens },
];

/** The screens that this kind of member can reach; the first one shows first. */
export function MemberScreens({ status }: { status: AccountStatus }) {
  const set = screenSets.find(({ isFor }) => isFor(status));
  return (
    <RootStack.Navigator screenOptions={SCREEN_OPTIONS} UNSTABLE_router={returnToOpenScreens}>
      {set?.screens}
      <RootStack.Group navigationKey={set?.key}>
        {commonModalScreens}
        {commonScreens}
      </RootStack.Group>
    </RootStack.Navigator>
  );
}
