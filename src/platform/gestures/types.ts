import type { ReactNode } from 'react';

/** The view that must surround everything with gestures. */
export type GestureRoot = (props: { children: ReactNode }) => ReactNode;
