import type { CollectedKind } from '.';

/** What the app has reported in a unit test, oldest first. Nothing is sent. */
export const collected: ({ kind: CollectedKind } & Record<string, unknown>)[] = [];
