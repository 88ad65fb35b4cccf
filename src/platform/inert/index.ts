import type { InertProps } from './types';

/** Keeps the keyboard away from what lies covered. A phone's navigator sees to that itself. */
export const Inert = ({ children }: InertProps) => children;
