import type { RouteName, RouteParams } from '../../src/navigation/routes';
import type { Control, Flags, MemberName } from '../support/control';

export const OUTAGES = ['offline', 'silent', 'failing'] as const;
export type OutageKind = (typeof OUTAGES)[number];

export type Visitor = MemberName | 'nobody';

/** One for each set of screens: with a plan, without one, unable to have one, with apps only. */
export const MEMBERS = ['sub', 'mem', 'ine', 'nut'] as const;
/** Challenges come with an employer. */
export const EMPLOYED = ['sub', 'mem', 'nut'] as const;
/** A plan in order, one through the family, a paused and a suspended one. */
export const SUBSCRIBERS = ['sub', 'fam', 'pau', 'sus'] as const;
/** For screens that depend on the state of the plan. */
export const EVERY_MEMBER = [...SUBSCRIBERS, 'mem', 'ine', 'nut'] as const;

/** A text or a control's name, or a test id. In the service's own pages, a piece of their text. */
export type Mark = string | RegExp | { id: string | RegExp } | { inPage: string };

export interface Scene {
  backend: Control;
  visitor: Visitor;
  /** The world's time. */
  now: number;
}

type Given<T> = (scene: Scene) => T | Promise<T>;

/** Names of operations, or pieces of paths that begin with a slash. */
export interface Asks {
  /** Without these the screen has nothing to show, and must say so. */
  needs?: readonly string[];
  /** The screen does without these. The rows of one route need not repeat them. */
  adds?: readonly string[];
  /** Asked on a press, or only in some states; these are left to the feature's own journeys. */
  later?: readonly string[];
  /** Those whose failure or way out differs; else the row's first. */
  visitors?: readonly Visitor[];
  /** The way out, where it is not "Try again". */
  buttons?: readonly Mark[];
  /** In these outages it leads away from the screen, and does not ask again. */
  leaves?: readonly OutageKind[];
  /** In these it leads back to where the row's last press is made. */
  returnsToPress?: readonly OutageKind[];
  /** Where the screen cannot be reached in all. */
  outages?: readonly OutageKind[];
}

export interface View<Name extends RouteName = RouteName> {
  /** Tells the rows of one route apart. */
  view?: string;
  visitors: readonly Visitor[];
  /** Remote settings over those of the showcase. */
  flags?: Flags;
  /** Changes the world before the app starts. */
  arrange?: Given<unknown>;
  /** The way from the visitor's first screen: a link, or a notification's parameters, then presses. */
  link?: string | Given<string>;
  /** The link counts only when it comes in a notification. */
  isPushed?: boolean;
  params?: Given<RouteParams[Name]>;
  /** What the presses must wait for, where the screen does not show it. */
  ready?: Given<unknown>;
  presses?: readonly Mark[];
  /** There only once the screen has its content. */
  shows: Mark;
  asks?: Asks;
  /** Its own control for leaving, or why it has none. Then Back leaves the app, unless it `holds`. */
  leave: Mark | { never: string; holds?: boolean };
  /** What shows once it is left, unless that is the first screen. */
  backTo?: Mark;
  /** A state of its screen and no step on the way: Back leaves the screen whole. */
  isState?: boolean;
  /** The way to it changes the world, so that it can be gone only once. */
  once?: boolean;
}

/** A route that draws nothing of its own says what it is for instead. */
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
