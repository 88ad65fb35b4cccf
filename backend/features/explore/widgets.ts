import type { Resolvers } from '../../gateways/frontdoor.generated';

export const widgets: Resolvers = {
  Query: { exploreWidgetsV2: () => ({ widgets: [] }) },
};
