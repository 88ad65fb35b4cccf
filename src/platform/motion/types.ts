import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export type Motion = 'pulse' | 'fade' | 'spin' | 'sweep';

export interface Motions {
  /** The value for `useNativeDriver` of React Native's animations. */
  nativeDriver: boolean;
  /**
   * A view that moves as long as it is shown. It stands still if the system asks for reduced
   * motion.
   */
  LoopingView(props: ViewProps & { motion: Motion }): ReactElement;
  /** Fades in when it is first drawn. */
  ArrivingView(props: ViewProps): ReactElement;
  /** Is drawn `offset` points further right, and slides there when the offset changes. */
  SlidingView(props: ViewProps & { offset: number }): ReactElement;
}

/** Grows to its full width within `FILLING_MS`, and stops while `paused`. */
export type FillingViewComponent = (props: ViewProps & { paused: boolean }) => ReactElement;
