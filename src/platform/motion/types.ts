import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export type Motion = 'pulse' | 'fade' | 'spin' | 'sweep';

export interface Motions {
  /** What animations of the framework take as `useNativeDriver`. */
  nativeDriver: boolean;
  /** A view that moves for as long as it is shown, and holds still when the system asks for it. */
  LoopingView(props: ViewProps & { motion: Motion }): ReactElement;
  /** Comes in softly when it is first drawn. */
  ArrivingView(props: ViewProps): ReactElement;
  /** Stands `offset` points to the right, and glides there when the offset changes. */
  SlidingView(props: ViewProps & { offset: number }): ReactElement;
}

/** Grows from the left to its full width within `FILLING_MS`, and waits while it is `paused`. */
export type FillingViewComponent = (props: ViewProps & { paused: boolean }) => ReactElement;
