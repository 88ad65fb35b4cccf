/*
 * Supplies a made-up answer to the apps list query, used by the screen whenever it has no real
 * one.
 */
import type { AppsListQuery, ListedAppFragment } from './documents.generated';

/**
 * Prefixes the key, so 'tag' becomes 'nutrition.tag'.
 */
const text = (key: string) => ({ __typename: 'Translation', key: `nutrition.${key}` }) as const;

/**
 * The ids must differ because the lists use them as keys. One array serves both lists, giving five
 * rows and five tiles.
 */
const apps = ['a', 'b', 'c', 'd', 'e'].map(
  (id): ListedAppFragment => ({
    __typename: 'AppsListApp',
    id,
    slug: id,
    name: '',
    title: '',
    logoUrl: '',
    mainCategory: 'Nutrition',
  }),
);

/** Determines how many placeholders show while the list loads. Its texts are never visible. */
export const RESPONSE_WITH_ACTIVATED_APPS: Omit<
  NonNullable<AppsListQuery['appsList']>,
  '__typename'
> = {
  title: text('title'),
  tag: text('tag'),
  listTitle: text('list_title'),
  activatedAppsListTitle: text('activated_apps.list_title'),
  nonActivated: apps,
  activated: apps,
};
