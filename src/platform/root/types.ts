import type { ComponentType } from 'react';

/** Shows a component as the root of the app. */
export type RegisterRootComponent = (root: ComponentType) => void;
