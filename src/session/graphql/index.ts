export { PERSISTED_COOKIES, UTM_MEDIUM, UTM_SOURCE } from '@/session/network';
export { cache, possibleTypes } from './cache';
export { configureClient } from './client';
export { clientContextHolder } from './client-holder';
export type { LinkStore } from './link-store';
export { mapper, persistenceFilter, persistor } from './persistence';
export { useQueryEvents } from './use-query-events';
