import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

export type Motion = 'pulse' | 'spin' | 'sweep';

export interface Motions {
  /** A view that moves for as long as it is shown, and holds still when the system asks for it. */
  LoopingView(props: ViewProps & { motion: Motion }): ReactElement;
}
