/*
 * Puts React.lazy around components of one module, so each needs a Suspense boundary above the
 * place where it is drawn. The module is imported once: later calls of load get the same module.
 */
import { lazy } from 'react';

const load = () => import('./rarely-used');

/**
 * Loaded when first drawn: few screens use these components, while the start loads the rest of the
 * set.
 */
export const Chip = lazy(async () => ({ default: (await load()).Chip }));

/**
 * lazy wants a default export, so each named one is wrapped. The parts are lazy on their own,
 * since List.Item must exist before the module has loaded.
 */
export const List = Object.assign(
  lazy(async () => ({ default: (await load()).List })),
  {
    Item: lazy(async () => ({ default: (await load()).List.Item })),
    Accordion: lazy(async () => ({ default: (await load()).List.Accordion })),
    Section: lazy(async () => ({ default: (await load()).List.Section })),
  },
);

export const Result = Object.assign(
  lazy(async () => ({ default: (await load()).Result })),
  {
    Details: lazy(async () => ({ default: (await load()).Result.Details })),
    Tags: lazy(async () => ({ default: (await load()).Result.Tags })),
  },
);

export const Slider = Object.assign(
  lazy(async () => ({ default: (await load()).Slider })),
  {
    Container: lazy(async () => ({ default: (await load()).Slider.Container })),
    Ranged: lazy(async () => ({ default: (await load()).Slider.Ranged })),
    Simple: lazy(async () => ({ default: (await load()).Slider.Simple })),
  },
);

export const Stepper = lazy(async () => ({ default: (await load()).Stepper }));
