import type { CollectedKind } from '.';

/** In unit tests nothing is sent: what the app reports is gathered here, oldest first. */
export const collected: ({ kind: CollectedKind } & Record<string, unknown>)[] = [];
