import type { ReactNode } from 'react';

/**
 * In a browser, moves the focus when the screen changes: to the title of a new screen, and on return
 * to the control that was pressed last. While another screen covers this one, nothing in it can take
 * the focus. On phones the system does all of that.
 */
export type ScreenFocus = (props: { children: ReactNode }) => ReactNode;

/**
 * For when a modal has opened. Screen readers leave the page's caret where they read, and when that
 * goes, the browser moves it to any place that is left. They would go on from there, and not from the
 * focus.
 */
export type DropCaret = () => void;

/** For when a modal has closed: if nothing has the focus, the screen below takes it back. */
export type RestoreFocus = () => void;

/** In a browser, names the page and is read out if the screen shows no title of its own. */
export type UseScreenName = (name: string | undefined) => void;

/**
 * For a screen that becomes another one in place. Whenever `step` changes, nothing takes a press for a
 * moment, though its button may look the same, and in a browser the focus moves to the new title.
 */
export type UseScreenStep = (step: string | number) => void;
