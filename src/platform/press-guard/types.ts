import type { ReactNode } from 'react';

/**
 * A press counts for what the member saw. When a screen, sheet or message opens, closes or makes way,
 * what comes takes no press until it stands still, and not before 600 ms after the press that brought
 * it. Tabs, scrolling, typing and the back key stay free.
 *
 * The frame of all screens, `Modal` and the sheets say when something arrives. Nobody else needs to.
 */
export type Arrive = () => void;

/**
 * On phones presses are ignored only inside this view. In a browser they are ignored on the whole
 * page.
 */
export type Guarded = (props: { children: ReactNode }) => ReactNode;

/** Contains controls that never move, and so always take presses. */
export type AlwaysPressable = (props: { children: ReactNode }) => ReactNode;
