/*
 * Follows the story row of the page through measured heights and scroll positions. The list
 * reports its viewport, its rows and the end of each scroll, and these values are kept in refs, so
 * that a report alone draws nothing again. From them the hook works out whether the story was in
 * sight when the screen gained focus, and whether it has been scrolled past. The first leads to a
 * counted view, the second to a collapse together with a corrected scroll offset.
 */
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

/** The share of a row, in percent, that must be visible for it to count as seen. */
export const VIEWABLE_PERCENT = 93;

interface Page {
  widgets: readonly Widget[];
  searchId?: string | null;
  list: RefObject<FlatList<Widget> | null>;
}

/**
 * Counts how often the story was seen, and makes it smaller once it is scrolled past or was seen
 * often enough.
 */
export function useStoryWidget({ widgets, searchId, list }: Page) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { getCounterStories, reachDefaultVisualizationLimit, setNumberViews } = useStories();
  const isSwitched = useAppSelector((state) =>
    Boolean(getExploreVariables(state).switchWidgetsOrder),
  );
  // Stays undefined until the story is scrolled past and is never cleared, so the story collapses
  // this way only once while the hook is mounted.
  const [collapsedAt, setCollapsedAt] = useState<number>();
  const [isJumping, setJumping] = useState(false);
  const heights = useRef(new Map<number, number>());
  const viewportBottom = useRef(0);
  const isCounted = useRef(false);
  const lastSearchId = useRef(searchId);

  const storyIndex = widgets.findIndex(({ id }) => id === WIDGET_IDS.STORY);
  const hasStory = storyIndex >= 0;
  const collapseStory = isSwitched || collapsedAt !== undefined;

  // Adds up the rows down to and including the story; rows not yet measured add nothing. With
  // heights of 100 and 300 and the story in second place, the end is 400 and the height 300.
  function measureStory() {
    const above = [...heights.current].filter(([index]) => index <= storyIndex);
    const end = above.reduce((sum, [, height]) => sum + height, 0);
    return { end, height: heights.current.get(storyIndex) ?? 0 };
  }

  // Counts only while reachDefaultVisualizationLimit() answers true, and once per arrival, however
  // often the story comes into view. toggleWidgetVisibility acts on the opposite answer.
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
    // The effect runs for a new search and for a change of focus alike; the remembered id tells
    // them apart, because only a new search makes the old scroll position worthless.
    if (searchId !== lastSearchId.current) {
      lastSearchId.current = searchId;
      viewportBottom.current = 0;
      isCounted.current = false;
    }
    if (!isFocused) isCounted.current = false;
    if (!isFocused || !hasStory) return;
    const { end, height } = measureStory();
    // A story of 300 at the top must show 93 percent, so the lower edge of the viewport has to lie
    // beyond 300 - 21 = 279.
    if (viewportBottom.current > end - height * (1 - VIEWABLE_PERCENT / 100)) countViewsStories();
  });

  // The switch is decided first, before this arrival is counted.
  useEffect(() => {
    toggleWidgetVisibility();
    countOnArrival();
  }, [searchId, isFocused]);

  // Scrolls after the story has become smaller; otherwise the browser would correct the offset a
  // second time.
  useLayoutEffect(() => {
    if (collapsedAt === undefined) return;
    list.current?.scrollToOffset({ offset: collapsedAt, animated: false });
    setJumping(false);
  }, [collapsedAt, list]);

  // Collapsing shortens everything above the viewport, so the offset shrinks by the same amount
  // and the rows in sight stay where they are. If the story goes from 300 to 100, an offset of
  // 1000 becomes 800. Scrolling is off until the layout effect has applied that offset.
  function noteScroll(y: number, viewportHeight: number) {
    viewportBottom.current = y + viewportHeight;
    if (!hasStory || collapseStory) return;
    const { end, height } = measureStory();
    // The height is 0 if no story is drawn, as with a screen reader.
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
