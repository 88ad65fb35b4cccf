import type { WidgetItem } from '../../query/types';
import { type ItemOf, itemsOf } from '../types';

type Partner = ItemOf<'ExploreWidgetFacilityV2'>;
type App = ItemOf<'ExploreWidgetAppV2'>;

/** A partner, trainer or app, with the fields that the rows draw. */
export type Entry = Pick<Partner, 'id'> &
  Partial<Omit<Partner, '__typename'> & Pick<App, 'slug' | 'title' | 'categories'>>;

export const entriesOf = (items: readonly WidgetItem[]): Entry[] =>
  itemsOf(items, 'ExploreWidgetFacilityV2', 'ExploreWidgetPersonalTrainerV2', 'ExploreWidgetAppV2');

export type Shape = 'square' | 'circle';
