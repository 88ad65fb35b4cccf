import type { ComponentType } from 'react';

/** Makes a component the root of the app, and shows it. */
export type RegisterRootComponent = (root: ComponentType) => void;
