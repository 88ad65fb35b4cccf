import type { AppStore } from '@/store';

/** What the links need of the state store. */
export type LinkStore = Pick<AppStore, 'getState' | 'dispatch'>;
