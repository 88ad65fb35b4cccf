import { keycloakAuthorizer } from '@/session/identity';
import { badgeDetails, badgesList } from './badge-links';
import {
  attendance,
  bookingPaywallCheckoutFeedback,
  bookingPaywallFeedback,
  slotDetail,
} from './booking-links';
import {
  challenge,
  challengeJoinRequests,
  challengeListComplete,
  createChallenge,
} from './challenge-links';
import { explore, exploreMkt } from './explore-links';
import { app, home, profile, settings, webRoot } from './home-links';
import { urlIdWithActionToken } from './identity-link';
import { apps, partner, partners, wellnessPage } from './partner-links';
import { decliningUsage, ratings, whatsNext } from './prompt-links';
import { purchase } from './purchase-link';
import { redirect } from './redirect-link';
import { signUpEligibility, signUpEnd, signUpFamilyMember, signUpLink } from './sign-up-links';
import type { PathHandler } from './types';

/** If two patterns match a link equally well, the earlier one is taken. */
export const handlers: readonly PathHandler[] = [
  app,
  apps,
  badgeDetails,
  badgesList,
  attendance,
  bookingPaywallCheckoutFeedback,
  bookingPaywallFeedback,
  challenge,
  challengeJoinRequests,
  challengeListComplete,
  createChallenge,
  decliningUsage,
  explore,
  exploreMkt,
  webRoot,
  home,
  keycloakAuthorizer,
  partner,
  partners,
  profile,
  purchase,
  ratings,
  settings,
  signUpLink,
  signUpEligibility,
  signUpFamilyMember,
  slotDetail,
  signUpEnd,
  urlIdWithActionToken,
  redirect,
  wellnessPage,
  whatsNext,
];
