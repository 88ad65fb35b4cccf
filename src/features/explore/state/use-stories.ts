import { StorageKeysDictionary } from '@/shell/constants';
import { getNumber, set } from '@/shell/storage';
import { useConfig } from '@/store';

const { STORIES_COUNT } = StorageKeysDictionary;

const getCounterStories = () => getNumber(STORIES_COUNT) ?? 0;
const setNumberViews = () => set(STORIES_COUNT, getCounterStories() + 1);

/** How often this phone has shown the story. The count is read at each call. */
export function useStories() {
  const limit = Number(useConfig('exploreNumberViewsStories'));
  return {
    getCounterStories,
    setNumberViews,
    /** Whether the count is still below the limit, so that the story shows in full. */
    reachDefaultVisualizationLimit: () => getCounterStories() < limit,
  };
}
