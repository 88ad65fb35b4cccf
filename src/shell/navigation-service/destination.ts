import type { Destination, RouteName } from '@/navigation/routes';
import { logger } from '@/shell/reporting';

/** The route table once more, for names that no compiler has seen. It must be complete to compile. */
const routes: Record<RouteName, true> = {
  AboutApp: true,
  AboutPartner: true,
  AppGallery: true,
  AppPage: true,
  AppsList: true,
  Attendance: true,
  Auth: true,
  AuthLoading: true,
  BadgeDetails: true,
  BadgesList: true,
  BookingPaywallCheckoutFeedback: true,
  BookingPaywallFeedback: true,
  ChallengeJoinRequests: true,
  ChallengeListComplete: true,
  ChallengePage: true,
  ChangePlansFeedback: true,
  CheckInActivities: true,
  CheckInRequirements: true,
  CheckInRequirementsFeedback: true,
  CheckInSteps: true,
  CheckInUsage: true,
  Claim: true,
  ClaimFES: true,
  ClaimFeedback: true,
  ClaimTerms: true,
  ClassDetails: true,
  ClassSchedule: true,
  ClassSlotDetails: true,
  CreateChallenge: true,
  CreateChallengeSuccess: true,
  DecliningUsage: true,
  DeleteChallenge: true,
  DeprecateAppVersion: true,
  DeprecateOSVersion: true,
  DownloadGoogleFit: true,
  EmailClaimFES: true,
  Explore: true,
  ExploreSearch: true,
  Feedback: true,
  FeedbackModal: true,
  FindAPlan: true,
  HealthPermission: true,
  Home: true,
  InAppBrowser: true,
  JoinChallengeConfirmation: true,
  KestovaPlusRecommendation: true,
  LeaderboardDetails: true,
  LoginGoogleFit: true,
  Mirel: true,
  PartnerGallery: true,
  PartnerOpeningHours: true,
  PartnerPage: true,
  PartnerProductRestrictions: true,
  PartnerRatings: true,
  PausedPlanFeedbackModal: true,
  PeakOffPeakHoursFeedback: true,
  PlanRecommendation: true,
  PlansCoverage: true,
  PreSignIn: true,
  PreSignInLogin: true,
  ProductRestrictionsFeedback: true,
  Profile: true,
  PurchaseDetails: true,
  Ratings: true,
  Settings: true,
  TermsOfUse: true,
  Walkthrough: true,
  WalkthroughSteps: true,
  Webview: true,
  WhatsNext: true,
  WhatsNextV2: true,
};

const isDestination = (wanted: { name: string; params?: object }): wanted is Destination =>
  Object.hasOwn(routes, wanted.name);

/**
 * For a route that a server, a link or a notification names. A name that this version of the app
 * does not have is logged and yields nothing.
 */
export function toDestination(name: string, params?: unknown): Destination | undefined {
  const wanted = { name, params: typeof params === 'object' && params !== null ? params : {} };
  if (isDestination(wanted)) return wanted;
  logger.error('navigation.navigate: unknown route', { routeName: name });
  return undefined;
}
