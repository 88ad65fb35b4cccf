import type { InertProps } from './types';

/** Takes covered content out of the keyboard's reach. On phones the navigator does that. */
export const Inert = ({ children }: InertProps) => children;
