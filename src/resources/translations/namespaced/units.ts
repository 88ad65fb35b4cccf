// Written by tools/translations/tidy.mjs
export const startNamespaces = new Set(['code_cross', 'sign_up', 'walkthrough']);

/**
 * Two bundles for each language, as functions, so that a bundle is imported only when its function
 * is called. The key must equal the tag inside the bundle: `units['es-CL'].start()` resolves to a
 * module whose default export has its tables under `es-CL`.
 */
export const units = {
  de: {
    // The start bundle is where the namespaces named in `startNamespaces` belong; for German it
    // holds all three.
    start: () => import('./de/start'),
    member: () => import('./de/member'),
  },
  en: {
    start: () => import('./en/start'),
    member: () => import('./en/member'),
  },
  'en-CA': {
    start: () => import('./en-CA/start'),
    member: () => import('./en-CA/member'),
  },
  'en-GB': {
    start: () => import('./en-GB/start'),
    member: () => import('./en-GB/member'),
  },
  'en-IE': {
    start: () => import('./en-IE/start'),
    member: () => import('./en-IE/member'),
  },
  'en-US': {
    start: () => import('./en-US/start'),
    member: () => import('./en-US/member'),
  },
  es: {
    start: () => import('./es/start'),
    member: () => import('./es/member'),
  },
  'es-AR': {
    // A regional bundle may be empty; it still resolves to an object with the tag, so a caller
    // need not treat it apart.
    start: () => import('./es-AR/start'),
    member: () => import('./es-AR/member'),
  },
  'es-CL': {
    start: () => import('./es-CL/start'),
    member: () => import('./es-CL/member'),
  },
  'es-ES': {
    start: () => import('./es-ES/start'),
    member: () => import('./es-ES/member'),
  },
  'es-MX': {
    start: () => import('./es-MX/start'),
    member: () => import('./es-MX/member'),
  },
  'fr-CA': {
    start: () => import('./fr-CA/start'),
    member: () => import('./fr-CA/member'),
  },
  it: {
    start: () => import('./it/start'),
    member: () => import('./it/member'),
  },
  pt: {
    start: () => import('./pt/start'),
    member: () => import('./pt/member'),
  },
  'pt-BR': {
    start: () => import('./pt-BR/start'),
    member: () => import('./pt-BR/member'),
  },
  'pt-PT': {
    start: () => import('./pt-PT/start'),
    member: () => import('./pt-PT/member'),
  },
};
