import type { ExploreWidgetsV2Query } from './documents.generated';

type Answer = NonNullable<ExploreWidgetsV2Query['exploreWidgetsV2']>;

export type Widget = Answer['widgets'][number];
export type WidgetItem = Widget['widgetItems'][number];

/** Of the search as a whole, with that of its leading widget laid over it. */
export type ExploreMetadata = Partial<
  Omit<NonNullable<Answer['metadata']>, '__typename'> &
    Omit<NonNullable<Widget['metadata']>, '__typename'>
>;
