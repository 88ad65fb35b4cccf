import { isRecord } from '@/shell/helpers';
import { getArray, useStorageArray } from '@/shell/storage';
import { useExploreUser } from '../state/data/member-and-plans';

const EXPLORE_AUTOCOMPLETE_RECENTS = '@explore_autocomplete_recents';
const RECENTLY_SEARCHED_LIMIT = 10;

export interface RecentSearchRecord {
  content: string;
  type: 'recent';
}

type List = readonly RecentSearchRecord[];

const isRecent = (value: unknown): value is RecentSearchRecord =>
  isRecord(value) && typeof value.content === 'string' && value.type === 'recent';

const without = (list: List, text?: string) => list.filter(({ content }) => content !== text);

export const normalizeRecentlySearched = (list: List, content: string): List =>
  [{ content, type: 'recent' } as const, ...without(list, content)].slice(
    0,
    RECENTLY_SEARCHED_LIMIT,
  );

/** The member's searches, newest first. All users of the hook share one stored list. */
export function useRecentlySearched() {
  const slug = useExploreUser().user?.slug;
  const key = `${EXPLORE_AUTOCOMPLETE_RECENTS}_${slug}` as const;
  const [stored, write] = useStorageArray(key, isRecent);
  const recentlySearched = (slug && stored) || [];

  function change(next: (list: List) => List) {
    if (slug) write(next(getArray(key, isRecent) ?? []));
  }

  return {
    recentlySearched,
    addSearchQuery(text: string) {
      if (text.trim()) change((list) => normalizeRecentlySearched(list, text));
    },
    /** The index in the list of this render, which may have changed while the row faded out. */
    removeSearchQuery(index: number) {
      change((list) => without(list, recentlySearched[index]?.content));
    },
  };
}
