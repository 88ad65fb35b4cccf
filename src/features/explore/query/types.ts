import type { ExploreWidgetsV2Query } from './documents.generated';

type Answer = NonNullable<ExploreWidgetsV2Query['exploreWidgetsV2']>;

type AnsweredWidget = Answer['widgets'][number];

export type Widget = AnsweredWidget & {
  widgetItems: NonNullable<AnsweredWidget['widgetItems']>;
};
export type WidgetItem = Widget['widgetItems'][number];

/** The data of the whole search, merged with that of its first widget. */
export type ExploreMetadata = Partial<
  Omit<NonNullable<Answer['metadata']>, '__typename'> &
    Omit<NonNullable<Widget['metadata']>, '__typename'>
>;
