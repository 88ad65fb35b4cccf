import type { RouteName, RouteParams } from '../../src/navigation/routes';
import type { Control, Flags, MemberName } from '../support/control';

export const OUTAGES = ['offline', 'silent', 'failing'] as const;
export type OutageKind = (typeof OUTAGES)[number];

export type Visitor = MemberName | 'nobody';

/**
 * One member for each set of screens: with a plan, without one, unable to have one, and with apps
 * only.
 */
export const MEMBERS = ['sub', 'mem', 'ine', 'nut'] as const;
/** Members with an employer, who can join challenges. */
export const EMPLOYED = ['sub', 'mem', 'nut'] as const;
/** Members with an active plan, as a family member, with a paused and with a suspended one. */
export const SUBSCRIBERS = ['sub', 'fam', 'pau', 'sus'] as const;
/** For screens that depend on the plan's state. */
export const EVERY_MEMBER = [...SUBSCRIBERS, 'mem', 'ine', 'nut'] as const;

/**
 * Identifies an element: by its text or name, or by its test id. For the service's own pages, a
 * part of their text.
 */
export type Mark = string | RegExp | { id: string | RegExp } | { inPage: string | RegExp };

export interface Scene {
  backend: Control;
  visitor: Visitor;
  /** The time in the back end. */
  now: number;
}

type Given<T> = (scene: Scene) => T | Promise<T>;

/** Names of operations, or parts of paths that begin with a slash. */
export interface Asks {
  /** Without these the screen can't show its content, and must tell so. */
  needs?: readonly string[];
  /** Without these the screen still works. They need to be named in only one row of a route. */
  adds?: readonly string[];
  /** Sent after a press, or only in some states. The feature's own journeys test their failure. */
  later?: readonly string[];
  /** The visitors for whom to test outages; by default the first one. */
  visitors?: readonly Visitor[];
  /** The buttons of the failure, if they are not "Try again". */
  buttons?: readonly Mark[];
  /** The outages in which the button leaves the screen instead of loading again. */
  leaves?: readonly OutageKind[];
  /** The outages in which the button leads back to where the row's last press is made. */
  returnsToPress?: readonly OutageKind[];
  /**
   * The member has sent something, so "You're offline" stays once the connection is back: nothing is
   * sent again by itself.
   */
  sends?: boolean;
  /** The outages to test, if the screen can't be reached in all of them. */
  outages?: readonly OutageKind[];
}

export interface View<Name extends RouteName = RouteName> {
  /** Distinguishes the rows of one route. */
  view?: string;
  visitors: readonly Visitor[];
  /** Remote settings that replace those of the showcase. */
  flags?: Flags;
  /** Changes the world before the app starts. */
  arrange?: Given<unknown>;
  /** The way from the first screen: a link, or a notification's parameters, and then presses. */
  link?: string | Given<string>;
  /** Whether the link must come in a notification. */
  isPushed?: boolean;
  params?: Given<RouteParams[Name]>;
  /** Waits before the presses for something that the screen doesn't show. */
  ready?: Given<unknown>;
  presses?: readonly Mark[];
  /** Shown only when the screen has its content. */
  shows: Mark;
  asks?: Asks;
  /**
   * The control that leaves the screen, or why there is none. In that case Back leaves the app, or
   * does nothing if the row `holds`.
   */
  leave: Mark | { never: string; holds?: boolean };
  /** What shows after leaving, if it isn't the first screen. */
  backTo?: Mark;
  /**
   * Whether the row is a state of its screen and no step in the history, so that Back leaves the
   * screen.
   */
  isState?: boolean;
  /** Whether the way changes the world, so that it works only once. */
  once?: boolean;
}

/** For a route that draws nothing itself, the row tells its purpose. */
export type Table = {
  [Name in RouteName]: readonly [View<Name>, ...View<Name>[]] | { passage: string };
};

export interface Row extends View {
  route: RouteName;
  /** The route, with the view if it has several. */
  title: string;
}

export const BACK = 'Back to the previous screen';
export const FIRST_SCREEN = { never: 'It is the first screen.' };
