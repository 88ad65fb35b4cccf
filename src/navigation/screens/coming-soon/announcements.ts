/*
 * Holds the words and the picture that stand in for a screen still being made, looked up by route
 * name. The placeholder screen takes the entry of its own route and falls back on `unnamed` if
 * there is none. Since the table is partial, a forgotten route is no compile error: `Profile`, for
 * example, has no entry and would get the general text.
 */
import type { ComponentType } from 'react';
import {
  Activities,
  CheckList,
  Coins,
  HiFive,
  type IllustrationProps,
  Meditation,
  Phone,
  Planning,
  Welcome,
  Yoga,
} from '@/resources/illustrations';
import type { RouteName } from '../../routes';

export interface Announcement {
  title: string;
  text: string;
  /**
   * The component itself, not a rendered element: the placeholder hands it on to `PictureStage` as
   * a property.
   */
  picture: ComponentType<IllustrationProps>;
}

/**
 * Takes the picture first, unlike the order of the interface. Title and text are both strings, so
 * the compiler won't notice if they are swapped. It has to stay above the table, which calls it
 * while the module loads; a `const` can't be used before its line has run.
 */
const about = (picture: Announcement['picture'], title: string, text: string): Announcement => ({
  title,
  text,
  picture,
});

/** What a member will find on the screens that are still being made. */
export const announcements: Partial<Record<RouteName, Announcement>> = {
  AppsList: about(
    Phone,
    'Your wellness apps',
    'Every partner app that comes with your membership, ready to be activated.',
  ),
  FindAPlan: about(
    Planning,
    'Find the plan that fits you',
    'Compare the plans your company offers and start with the one you like.',
  ),
  KestovaPlusRecommendation: about(
    Planning,
    'A plan picked for you',
    'More places and more ways to move, chosen by what you enjoy.',
  ),
  PlanRecommendation: about(
    Planning,
    'A plan picked for you',
    'The plan that covers what you were looking for.',
  ),
  PurchaseDetails: about(Coins, 'Your purchase', 'Review your plan and confirm it.'),
  PlansCoverage: about(CheckList, 'Plans for this partner', 'See which plans let you in.'),
  ClassSchedule: about(Yoga, 'Class schedule', 'Every class of the week, ready to be booked.'),
  ClassDetails: about(Yoga, 'About this class', 'What you will do, and what to bring.'),
  ClassSlotDetails: about(Yoga, 'Your class', 'The time, the place, and booking in one tap.'),
  BookingPaywallFeedback: about(
    CheckList,
    'Your bookings',
    'Why a booking is on hold, and how to go on.',
  ),
  BookingPaywallCheckoutFeedback: about(Coins, 'Your payment', 'How your payment went.'),
  ProductRestrictionsFeedback: about(
    CheckList,
    'Not available right now',
    'What stands in the way of this booking, and what you can do.',
  ),
  PeakOffPeakHoursFeedback: about(
    CheckList,
    'Outside your hours',
    'When your plan lets you in here.',
  ),
  CheckInSteps: about(HiFive, 'Check in', 'Show your code at the desk and start moving.'),
  CheckInRequirements: about(
    CheckList,
    'Before your first visit',
    'What this partner needs from you.',
  ),
  CheckInRequirementsFeedback: about(
    CheckList,
    'Before your first visit',
    'What this partner already knows.',
  ),
  CheckInActivities: about(Activities, 'What are you here for?', 'Choose what you came to do.'),
  CheckInUsage: about(CheckList, 'Your visits', 'How often your plan lets you check in.'),
  AppPage: about(Meditation, 'Get to know this app', 'What it does for you, and how to start.'),
  AppGallery: about(Meditation, 'Have a look inside', 'This app in pictures.'),
  AboutApp: about(Meditation, 'About this app', 'What it does for you.'),
};

/**
 * Kept outside the table because it belongs to no route. It also means that the placeholder has a
 * title, a text and a picture to draw whatever the route.
 */
export const unnamed = about(
  Welcome,
  'Something new is on its way',
  'This part of the app is still being made.',
);
