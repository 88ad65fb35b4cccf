import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { JOURNEYS, OWNERS } from '@/components/error-boundary';
import type { RouteParams, ScreenName, ScreenProps } from '../routes';
import type { ScreenModule } from './lazy-screen';

/** The stacks of the app, and who meets them. */
export type StackName =
  /** From the start of the app to the signed-in app. */
  | 'start'
  /** What a visitor sees; each of them is a route of `start`. */
  | 'Walkthrough'
  | 'Auth'
  | 'PreSignInLogin'
  /** The signed-in app: what every member can open, and what one kind of member can. */
  | 'everybody'
  | 'subscriber'
  | 'member'
  | 'ineligible'
  | 'apps-exclusive-member'
  /** The tabs of a subscriber's home. */
  | 'tabs';

export interface ScreenEntryOf<Name extends ScreenName> {
  name: Name;
  /** The module whose default export is the screen; it is loaded when the screen is first shown. */
  component: () => Promise<ScreenModule<ScreenProps<Name>>>;
  stacks: readonly [StackName, ...StackName[]];
  /** The module is a stack of screens, with a `ScreenFrame` around each. */
  isNavigator?: boolean;
  options?: NativeStackNavigationOptions;
  initialParams?: RouteParams[Name];
  /** Who hears of a screen that breaks, and what they are told. */
  teamOwner: (typeof OWNERS)[keyof typeof OWNERS];
  journey: (typeof JOURNEYS)[keyof typeof JOURNEYS];
  /** Dotted paths into the route's parameters, such as "plan.id", that an error report holds. */
  routeParamsToSetAsContextOnError?: readonly string[];
}

/** Whether the screen below stays visible. */
export const isTransparent = ({ options }: Pick<ScreenEntryOf<ScreenName>, 'options'>) =>
  options?.presentation === 'transparentModal';

/**
 * All there is to say of a screen. A feature's `screens.ts` exports its own as one list:
 *
 *     export const screens = [
 *       {
 *         name: 'Settings',
 *         component: () => import('./settings/settings-screen'),
 *         stacks: ['everybody'],
 *         teamOwner: OWNERS.Identity,
 *         journey: JOURNEYS.Settings,
 *       },
 *     ] satisfies ScreenEntry[];
 *
 * A route that slides in differently in another stack has an entry for each.
 */
export type ScreenEntry = { [Name in ScreenName]: ScreenEntryOf<Name> }[ScreenName];
