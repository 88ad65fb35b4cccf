import { configureClient } from '@/session/graphql';
import { store } from './store';

/** The one GraphQL client of the app. */
export const client = configureClient(store);
