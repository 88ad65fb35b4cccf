import type { ReactNode, Ref } from 'react';
import type { GestureResponderEvent, PressableProps as SystemProps, View } from 'react-native';

/**
 * A press counts for what the member saw. A control that has just appeared, or that now says
 * something else, takes no press until it has stood still and some time has passed since the last
 * press. So does the whole screen when a screen, sheet or message opens, closes or makes way. Whoever
 * keeps pressing is heard once the control has long been in sight. Tabs, scrolling, typing and the back
 * key stay free.
 *
 * Controls know it by themselves. `arrive` is for what covers or uncovers them: the frame of all
 * screens, its steps, `Modal`, the sheets and whatever opens outside the app call it. Nobody else
 * needs to.
 */
export type Arrive = () => void;

/**
 * Tells of a press that the guard can't see, because it was made in a web page. A second one may
 * come to lie on what the first has opened.
 */
export type NotePress = (at?: number) => void;

export interface PressableProps extends SystemProps {
  ref?: Ref<View | null>;
  /**
   * For what can't be undone, such as cancelling, removing or sending. It waits longer, and again
   * whenever the question around it changes.
   */
  isFinal?: boolean;
}

/** React Native's `Pressable`, which takes a press only if the member can have seen it. */
export type Pressable = (props: PressableProps) => ReactNode;

/** What is read before one of the final controls in it is pressed. Every window and sheet is one. */
export type Question = (props: { children: ReactNode }) => ReactNode;

/** Contains controls that never move, and so always take presses, unless `isOn` is false. */
export type AlwaysPressable = (props: { isOn?: boolean; children: ReactNode }) => ReactNode;

export interface Waiting {
  element: View | null;
  /** Shows that a press came too early, until the control takes one. */
  showEarly?: () => void;
}

/**
 * In a browser, makes the controls that still wait untouchable. Call it whenever a wait begins; it
 * ends by itself.
 */
export type ShowWaits = (control?: Waiting) => void;

/**
 * Calls back once the browser has drawn what was just rendered, which a busy one does late and a
 * hidden page doesn't at all.
 */
export type WhenDrawn = (then: () => void) => void;

/** When the press was made, on the clock of `performance.now()`. */
export type TimeOf = (event?: GestureResponderEvent) => number;
