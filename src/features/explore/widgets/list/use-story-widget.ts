import { useIsFocused } from '@react-navigation/native';
import {
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { FlatList } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/store';
import type { Widget } from '../../query/types';
import { WIDGET_IDS } from '../../results/widget-ids';
import { getExploreVariables } from '../../state/selectors';
import { useStories } from '../../state/use-stories';
import { setVariables } from '../../state/variables';
import { heightContainCollapse } from '../story/measures';

/** A row counts as seen once this share of it has been on the screen. */
export const VIEWABLE_PERCENT = 93;

interface Page {
  widgets: readonly Widget[];
  searchId?: string | null;
  list: RefObject<FlatList<Widget> | null>;
}

/** Counts the story's views, and shrinks it once it is scrolled past or has been seen enough. */
export function useStoryWidget({ widgets, searchId, list }: Page) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { getCounterStories, reachDefaultVisualizationLimit, setNumberViews } = useStories();
  const isSwitched = useAppSelector((state) =>
    Boolean(getExploreVariables(state).switchWidgetsOrder),
  );
  const [collapsedAt, setCollapsedAt] = useState<number>();
  const [isJumping, setJumping] = useState(false);
  const heights = useRef(new Map<number, number>());
  const viewportBottom = useRef(0);
  const isCounted = useRef(false);
  const lastSearchId = useRef(searchId);

  const storyIndex = widgets.findIndex(({ id }) => id === WIDGET_IDS.STORY);
  const hasStory = storyIndex >= 0;
  const collapseStory = isSwitched || collapsedAt !== undefined;

  function measureStory() {
    const above = [...heights.current].filter(([index]) => index <= storyIndex);
    const end = above.reduce((sum, [, height]) => sum + height, 0);
    return { end, height: heights.current.get(storyIndex) ?? 0 };
  }

  function countViewsStories() {
    if (isCounted.current || !reachDefaultVisualizationLimit()) return;
    isCounted.current = true;
    setNumberViews();
  }

  const toggleWidgetVisibility = useEffectEvent(() => {
    if (!hasStory || isSwitched || reachDefaultVisualizationLimit()) return;
    const metadata = { storyWidgetImpressions: getCounterStories() };
    dispatch(setVariables({ switchWidgetsOrder: true, metadata }));
  });

  const countOnArrival = useEffectEvent(() => {
    if (searchId !== lastSearchId.current) {
      lastSearchId.current = searchId;
      viewportBottom.current = 0;
      isCounted.current = false;
    }
    if (!isFocused) isCounted.current = false;
    if (!isFocused || !hasStory) return;
    const { end, height } = measureStory();
    if (viewportBottom.current > end - height * (1 - VIEWABLE_PERCENT / 100)) countViewsStories();
  });

  useEffect(() => {
    toggleWidgetVisibility();
    countOnArrival();
  }, [searchId, isFocused]);

  // After the story has shrunk, or a browser would make up for the lost height a second time.
  useLayoutEffect(() => {
    if (collapsedAt === undefined) return;
    list.current?.scrollToOffset({ offset: collapsedAt, animated: false });
    setJumping(false);
  }, [collapsedAt, list]);

  function noteScroll(y: number, viewportHeight: number) {
    viewportBottom.current = y + viewportHeight;
    if (!hasStory || collapseStory) return;
    const { end, height } = measureStory();
    // A story without a height is not drawn, as under a screen reader.
    if (height === 0 || y <= end) return;
    setJumping(true);
    setCollapsedAt(y - (height - heightContainCollapse));
  }

  return {
    collapseStory,
    scrollEnabled: !isJumping,
    countViewsStories,
    noteScroll,
    noteViewport(height: number) {
      viewportBottom.current = height;
    },
    noteRow(index: number, height: number) {
      heights.current.set(index, height);
    },
  };
}
