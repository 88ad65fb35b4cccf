/*
 * Ties each route name to the parameters it takes, and derives from that the types with which the
 * app navigates. One table holds the navigators and another the screens; joined, they give the
 * route names, the name-and-parameters pairs and the properties of a screen. The imports are types
 * too, so nothing here exists at run time and the features can import this module without a cycle.
 * For the same reason nothing is checked at run time: parameters from a notification need a check
 * where they are read.
 */
import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Photo } from '@/components/media';
import type { ServerText } from '@/components/texts';
import type { JoinRequestsPage } from '@/features/challenges';
import type { ErrorAction } from '@/features/checkin';
import type { DecliningUsageDetails, RatingsParams } from '@/features/engagement';
import type { Album, DescribedPartner } from '@/features/partner';
import type { AppPageRecord, ViewedPlan } from '@/features/partner-apps';

type Handler = () => void;

/** The first screen of a freshly mounted signed-in app. */
export interface InitialRoute {
  /**
   * May name a navigator as well as a screen.
   */
  screen: RouteName;
  /**
   * Not tied to `screen`: `{ screen: 'BadgeDetails' }` compiles without its `badgeId`, so whoever
   * builds the route has to supply what the screen requires. `Destination` does make that check.
   */
  params?: Record<string, unknown>;
}

/** Where to go inside a nested navigator. */
type NestedRoute = Partial<InitialRoute>;

/**
 * Carries functions, which can't be written into a link or a saved navigation state. A route with
 * these parameters has to be opened by running code.
 */
interface FeedbackParams {
  /** "success", "attention" or "informative". */
  type: string;
  title: string;
  description: string;
  buttonLabel: string;
  onButtonPress: Handler;
  buttonHint?: string;
  buttonTextLabel?: string | null;
  onButtonTextPress?: Handler;
  buttonTextHint?: string;
  /** Without a handler the screen can't be closed. */
  onClose?: Handler;
  /** For Android's back key, which does the same as `onClose` if there is one. */
  onBack?: Handler;
  /** For whoever is offline: asks again while the screen shows. */
  refresh?: () => unknown;
  /** For whoever was offline as they pressed something. */
  onReconnect?: Handler;
  /**
   * Null and undefined are both allowed, so test for both before reading `name`.
   */
  trackEvent?: { name: string; params?: Record<string, unknown> } | null;
  onUnmount?: Handler;
}

/**
 * Each field is optional, and the route also accepts no parameters, so a reader has to expect
 * `route.params` itself to be undefined. Once `feedback` is given, its type, title and description
 * are required.
 */
interface FeedbackModalParams {
  feedback?: {
    type: string;
    title: string;
    description: string;
    buttonText?: string;
    linkText?: string;
    trackEvent?: { name: string; params?: Record<string, unknown> } | null;
  };
  onBackPressed?: Handler;
  onClose?: Handler;
  onButtonPress?: Handler;
  onLinkPress?: Handler;
  testID?: string;
}

/**
 * The type asks for neither `url` nor `page`, so a call with neither compiles.
 */
interface WebviewParams {
  url?: string;
  page?: string;
  country?: string;
  transition?: string;
  title?: string;
  enableNavigation?: boolean;
  enableKeyboardAvoidingView?: boolean;
  isSignup?: boolean;
  isLogin?: boolean;
  isSSO?: boolean;
  needAuth?: boolean;
  shouldEnableOnLoadStart?: boolean;
  onBack?: Handler;
  onClickClose?: Handler;
  onDismissWebview?: Handler;
  /**
   * Three levels may be missing, and the value is unknown: narrow it before calculating with it.
   */
  customFilters?: { maxMonthlyValue?: { value?: unknown } };
  conversion_origin?: unknown;
  user_language?: string;
}

/**
 * Shared by `Explore` and `ExploreSearch`, so a field added here is accepted by both.
 */
interface ExploreParams {
  planId?: string;
  query?: string;
  origin?: string;
  entity?: string;
  /** The time of the navigation: when it changes, the screen applies the parameters again. */
  navigatedAt?: string;
  action?: string;
  /**
   * A range needs both ends; one that is open on a side doesn't compile.
   */
  date?: { startDate: string; endDate: string };
  renderMode?: string;
  activities?: unknown;
  subFilter?: string;
}

/**
 * The fields are optional but the object is not: the least that compiles is `{ name:
 * 'PartnerPage', params: {} }`. Neither `partnerId` nor `slug` is demanded, so a reader has to
 * handle the absence of either.
 */
interface PartnerPageParams {
  partnerId?: string;
  slug?: string;
  origin?: string;
  plan?: unknown;
  selectedPlanId?: string;
  shareId?: string;
  attempt?: string;
  tracking?: { entryPoint: string };
}

interface ClassSlotDetailsParams {
  slotId?: string;
  uniqueAttendanceIdentifier?: string;
  origin?: string;
  partnerId?: string;
  partnerName?: string;
  attempt?: string;
  autoCheckIn?: boolean;
  autoCancelBooking?: boolean;
}

interface PartnerSummary {
  id: string;
  name?: string;
  logo?: string;
  product?: { id: string; name?: string };
}

/**
 * Both requirement routes take this same shape, so one can pass its parameters on to the other
 * unchanged.
 */
interface RequirementsParams {
  partner: { id: string; name: string; formUrl: string };
  returnScreen?: 'Attendance' | 'Explore';
}

interface SpokenText {
  value: ServerText;
  accessibilityLabel?: ServerText | null;
  accessibilityHint?: ServerText | null;
}

type LabelledAction = ErrorAction & { label: ServerText };

/**
 * Shared by `HealthPermission` and `LoginGoogleFit`, which each add event parameters under a
 * different key: `eventParams` in the first, `healthPermissionEventParams` in the second. Passing
 * the parameters from one to the other therefore means renaming that key.
 */
interface HealthPermissionParams {
  allowedFeatures?: { askToJoinCTA?: boolean } | null;
  metric?: string;
  shortStartDate?: string;
  status?: string;
}

/** Navigators, and the route with which the app starts. */
type NavigatorParams = {
  AuthLoading: undefined;
  Walkthrough: NestedRoute | undefined;
  Auth: NestedRoute | undefined;
  /**
   * Unlike its neighbours it doesn't accept undefined: even without an initial route, `params: {}`
   * has to be given.
   */
  Mirel: { initialRoute?: InitialRoute };
  Home: NestedRoute | undefined;
  /** Part of Explore's own stack. */
  ExploreSearch: ExploreParams | undefined;
};

/** Every screen with its parameters. A feature's `screens.ts` tells in which stacks it is. */
type ScreenParams = {
  // Before the signed-in app
  DeprecateAppVersion: undefined;
  DeprecateOSVersion: { isMirelUser: boolean; minOSVersion: number; osName: string };
  WalkthroughSteps: undefined;
  PreSignIn: undefined;
  PreSignInLogin: undefined;
  InAppBrowser: undefined;
  Claim: { origin?: string; skipFeedback?: boolean };
  ClaimFeedback: { claimData: unknown };
  ClaimTerms: { claimData: unknown };

  // Everywhere
  Feedback: FeedbackParams;
  FeedbackModal: FeedbackModalParams | undefined;
  Webview: WebviewParams | undefined;

  // First screens of the signed-in app
  Attendance:
    | {
        origin?: string;
        /**
         * `partnerId` is required here, but optional in `pushDecliningUsage` below.
         */
        pushPartnerDetails?: { partnerId: string; productId?: string; transactionalId?: string };
        pushDecliningUsage?: { partnerId?: string; variant?: string };
        pushWhatsNext?: { entryType: string };
      }
    | undefined;
  Explore: ExploreParams | undefined;
  Profile: { origin?: string } | undefined;
  AppsList: undefined;
  /**
   * Any further key is accepted, with an unknown value. A misspelt `planId` therefore compiles and
   * ends up among the other keys.
   */
  FindAPlan: { planId?: string; [query: string]: unknown };

  // Plans
  KestovaPlusRecommendation: Record<string, unknown> | undefined;
  PlanRecommendation: { planId?: string; origin?: string };
  PurchaseDetails: { planId?: string; redirectUri?: string; origin?: string };
  PlansCoverage: { partnerId: string; selectedPlanId?: string };
  ChangePlansFeedback: {
    title?: string;
    message?: string;
    dontShowThisAgainLabel?: string;
    productId?: string;
    /**
     * The route's name is a plain string, not a `RouteName`, so the compiler doesn't notice a name
     * that no navigator has.
     */
    button?: { label: string; action?: string; route?: { name: string; params?: object } };
  };
  PausedPlanFeedbackModal:
    | { cameFrom?: string; cxUrl?: string | null; transition?: string }
    | undefined;

  // Partners and their classes
  PartnerPage: PartnerPageParams;
  PartnerProductRestrictions: { partnerId: string; selectedPlanId?: string };
  PartnerRatings: { partnerId: string };
  AboutPartner: { partnerId: string; type?: string; plan?: unknown; partner?: DescribedPartner };
  /**
   * `index` is required here, while `AppGallery` can be opened without one. `gallerySync` is a
   * function, so it too is lost in a link or a saved state.
   */
  PartnerGallery: Album & { index: number; gallerySync?: (position: number) => void };
  PartnerOpeningHours: { partnerId: string; partnerName?: string; plan?: unknown; type?: string };
  ClassSchedule: {
    partnerId: string;
    planId?: string;
    partnerName?: string;
    partnerLocation?: { latitude: number; longitude: number };
  };
  ClassDetails: { classId: string; partnerId: string; trackerData?: unknown; origin?: string };
  ClassSlotDetails: ClassSlotDetailsParams;
  BookingPaywallFeedback: { slotId?: string; blockerThreshold?: number; origin?: string };
  BookingPaywallCheckoutFeedback: { slotId?: string; status: string; origin?: string };
  ProductRestrictionsFeedback: {
    title?: SpokenText | null;
    message?: SpokenText | null;
    /** Enabled unless `enabled` is false. */
    primaryAction?: { label: SpokenText; enabled?: boolean | null } | null;
    /**
     * The action arrives as unknown, so the handler has to narrow it before use.
     */
    onPrimaryActionPress?: (action: unknown) => void;
    origin?: string;
    type?: string;
  };
  PeakOffPeakHoursFeedback: {
    origin?: string;
    title?: ServerText | null;
    description?: ServerText | null;
    primaryAction?: LabelledAction | null;
    secondaryAction?: LabelledAction | null;
  };

  // Checking in and what follows
  CheckInSteps: {
    uniqueAttendanceIdentifier?: string;
    origin?: string;
    partner?: PartnerSummary;
    trace?: { origin: string };
  };
  CheckInRequirements: RequirementsParams;
  CheckInRequirementsFeedback: RequirementsParams;
  /** Opened by notifications, whose data is not checked. */
  CheckInActivities: { partner?: unknown } | undefined;
  CheckInUsage: { origin?: string; plan?: { id: string } } | undefined;
  WhatsNext: { entryType: string };
  WhatsNextV2: {
    entryType: string;
    checkInIndexToShow?: number;
    whatsNextEntityRecommendations?: unknown;
    whatsNextPushEntityRecommendations?: unknown;
    checkIns?: readonly string[];
  };
  DecliningUsage: { partnerDetails?: DecliningUsageDetails | null; partnerId?: string };
  Ratings: RatingsParams;

  // Challenges and health data
  ChallengePage: { challengeId: string; deeplink?: boolean; kestovaLink?: boolean };
  ChallengeListComplete: { status?: string } | undefined;
  ChallengeJoinRequests: {
    challengeId: string;
    /**
     * Can be left out, so the screen can't rely on having a first page of requests when it opens.
     */
    requests?: JoinRequestsPage;
    deeplink?: boolean;
    refetchJoinRequests?: Handler;
  };
  LeaderboardDetails: { challengeId: string };
  CreateChallenge: { deeplink?: boolean } | undefined;
  CreateChallengeSuccess: { challengeId: string };
  DeleteChallenge: { challengeId: string };
  JoinChallengeConfirmation: { shortStartDate?: string; metric?: string; status?: string };
  HealthPermission: HealthPermissionParams & { eventParams?: Record<string, unknown> };
  DownloadGoogleFit: { metric?: string };
  LoginGoogleFit: HealthPermissionParams & {
    healthPermissionEventParams?: Record<string, unknown>;
  };

  // Partner wellness apps
  AppPage: {
    slug?: string;
    plan?: ViewedPlan;
    shareId?: string;
    origin?: string;
    attempt?: string;
    partnerId?: string;
  };
  AppGallery: { photos: readonly Photo[]; index?: number };
  AboutApp: { data: AppPageRecord };

  // The member's own
  Settings: { origin?: string } | undefined;
  TermsOfUse: undefined;
  ClaimFES: { fesAnnouncement: unknown };
  EmailClaimFES: { updateEmailClaim: unknown };
  BadgesList: undefined;
  BadgeDetails: { badgeId: string };
};

/** Every route of the app, whichever navigator declares it. */
export type RouteParams = NavigatorParams & ScreenParams;

/**
 * Wider than `ScreenName`: `Home`, for example, is a route name but not a screen name.
 */
export type RouteName = keyof RouteParams;
/**
 * The list of screen entries is checked against this type. A name added to `ScreenParams` fails to
 * compile until a feature has an entry for it; one added to `NavigatorParams` needs none.
 */
export type ScreenName = keyof ScreenParams;

/**
 * Parameters may be left out only where the route's type includes undefined. `BadgesList` can go
 * without, or with an empty object; `BadgeDetails` must bring `{ badgeId }`. Apply it to one name
 * at a time: for a union of names, a single route that accepts undefined would make the parameters
 * optional for the whole union. That is why the types below map over the names first.
 */
type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? { params?: RouteParams[Name] | Record<string, never> }
  : { params: RouteParams[Name] };

/** A route with the parameters that belong to it. */
export type Destination = { [Name in RouteName]: { name: Name } & ParamsOf<Name> }[RouteName];

/**
 * The same pairs as `Destination`, but with the name under `routeName`, so neither can stand in
 * for the other.
 */
export type Replacement = { [Name in RouteName]: { routeName: Name } & ParamsOf<Name> }[RouteName];

/** The properties of a screen. */
export interface ScreenProps<Name extends RouteName> {
  /**
   * `RouteProp` needs a parameter list that fits a string index, which a type alias does and an
   * interface doesn't. `RouteParams` therefore has to remain a `type`.
   */
  route: RouteProp<RouteParams, Name>;
  /**
   * Knows every route of the app, not just those of the stack around the screen. That a call
   * compiles doesn't prove that a mounted navigator has the route.
   */
  navigation: NativeStackNavigationProp<RouteParams, Name>;
}

/**
 * Merges the routes into React Navigation's own global type, so that a bare `useNavigation()`
 * checks names and parameters too, as in `navigation.navigate('Settings')`.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
