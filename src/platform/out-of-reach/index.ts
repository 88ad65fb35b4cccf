import type { OutOfReachProps } from './types';

/** Keeps the keyboard away from what lies covered. A phone's navigator sees to that itself. */
export const OutOfReach = ({ children }: OutOfReachProps) => children;
