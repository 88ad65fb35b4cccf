/*
 * Registers the explore resolvers as a feature and passes on the filter definitions and searchOf
 * to other features.
 */
import type { Feature } from '../../gateways/feature';
import { filters } from './filters';
import { widgets } from './widgets';

export { filterDefinitions } from './filter-definitions';
export { searchOf } from './filter-search';

export const feature: Feature = { frontdoor: [filters, widgets] };
