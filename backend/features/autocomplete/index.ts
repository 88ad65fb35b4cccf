/*
 * Publishes the autocomplete routes as one feature, without any GraphQL resolvers.
 */
import type { Feature } from '../../gateways/feature';
import { autocompleteRoutes } from './routes';

export const feature: Feature = { routes: autocompleteRoutes };
