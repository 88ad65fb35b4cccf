import { type Motif, pictures } from '../../../pictures/names';
import { type ActivityId, activity } from '../../../world/catalogue/activities';
import type { WellnessApp } from '../../../world/catalogue/types';
import { addressOf } from '../../base';
import { type Item, planIdsFrom } from './items';
import type { Reader } from './reader';
import { entityFilter, type Widget } from './widget';

// biome-ignore format: a table
const collections: [key: string, Motif, colours: string[], ActivityId[]][] = [
  ['unwind', 'moon', ['#E1CBFF', '#FFB3C6'], ['meditation', 'breathwork', 'sleep', 'therapy']],
  ['move', 'runner', ['#EFFFC6', '#D3FF60'], ['running', 'walking', 'hiit', 'yoga', 'weight_training']],
  ['eat', 'avocado', ['#FFC9A8', '#FCF8EB'], ['nutrition', 'cooking', 'habits']],
];

export function collectionsWidget(reader: Reader, apps: WellnessApp[]): Widget {
  const cards = collections.map(
    ([key, motif, backgroundColor, ids]): Item<'ExploreWidgetClusterV2'> => ({
      __typename: 'ExploreWidgetClusterV2',
      id: `collection-${key}`,
      name: `collections.${key}.name`,
      description: `collections.${key}.description`,
      entityType: 'app',
      imageUrl: addressOf(reader, pictures.badge(motif)),
      layout: { titleColor: '#1C1443', descriptionColor: '#1C1443', backgroundColor },
      filters: [
        entityFilter('app'),
        { key: 'activities', value: ids.map((id) => activity(id).name) },
      ],
      clusterItems: apps
        .filter(({ activities }) => activities.some(({ id }) => ids.includes(id)))
        .map(({ id, slug, logo, minimumPlanId }) => ({
          id,
          slug,
          imageUrl: addressOf(reader, logo),
          productPlans: planIdsFrom(minimumPlanId),
        })),
    }),
  );
  return {
    id: 'COLLECTIONS',
    component: 'CARD',
    title: 'widgets.collections.title',
    entityType: 'app',
    widgetItems: cards.filter(({ clusterItems }) => clusterItems?.length),
  };
}
