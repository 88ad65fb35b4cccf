import { store } from '@/navigation/store';
import { configureClient } from '@/session/graphql';

/** The one GraphQL client of the app. */
export const client = configureClient(store);
