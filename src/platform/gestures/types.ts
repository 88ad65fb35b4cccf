import type { ReactNode } from 'react';

/** The view inside which the gesture kit hears touches. */
export type GestureRoot = (props: { children: ReactNode }) => ReactNode;
