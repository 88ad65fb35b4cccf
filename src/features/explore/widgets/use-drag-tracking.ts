/*
 * Reports drags that bring more of a list into view. The returned handler compares the offset at
 * the end of a drag with the one kept in a ref, then sends a scroll or a swipe event depending on
 * the widget's component name.
 */
import { useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import type { Widget } from '../query/types';
import { getWidgetEventMetadata } from '../results/widget-events';
import { TRACK_EVENT } from '../tracking/events';
import { type Attributes, useTrackEvent } from '../tracking/use-track-event';
import type { ScrollEvent } from './types';

export type TrackedWidget = Pick<Widget, 'id' | 'entityType' | 'component'> & { filters?: unknown };

/** How far the member has scrolled. */
export const depthOf = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => ({
  scrollY: Math.min(contentOffset.y + layoutMeasurement.height, contentSize.height),
  scrollSize: contentSize.height,
});

/**
 * The right edge of the visible part, capped at the content: offset 300 plus width 400 in a row
 * 650 wide gives 650.
 */
const reachOf = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => ({
  scrollX: Math.min(contentOffset.x + layoutMeasurement.width, contentSize.width),
  scrollSize: contentSize.width,
});

/** Tracks drags that go further than all before: downwards in result lists, sideways in rows. */
export function useDragTracking(widget: TrackedWidget, more?: Attributes) {
  const { trackEvent } = useTrackEvent();
  const lastOffset = useRef({ x: 0, y: 0 });

  return ({ nativeEvent }: ScrollEvent) => {
    const { x, y } = nativeEvent.contentOffset;
    const last = lastOffset.current;
    // Replaced on each call, also after a drag back. Drags ending at 100, 40 and 60 report the
    // first and the third.
    lastOffset.current = { x, y };
    const args = { ...more, ...getWidgetEventMetadata({ label: 'widget', widget }) };

    if (widget.component?.includes('RESULT_LIST')) {
      // Overscroll can leave a negative offset. The floor of 0 keeps a return from -20 to 0 from
      // counting as progress.
      if (y <= Math.max(last.y, 0)) return;
      const name = TRACK_EVENT.EXPLORE_RESULT_SCROLL_DOWN;
      trackEvent({ name, args: { ...args, ...depthOf(nativeEvent) } });
    } else if (x > Math.max(last.x, 0)) {
      const name = TRACK_EVENT.EXPLORE_RESULT_SWIPE_WIDGET;
      trackEvent({ name, args: { ...args, ...reachOf(nativeEvent) } });
    }
  };
}
