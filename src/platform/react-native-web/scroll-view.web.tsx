import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import BareScrollView from 'react-native-web/dist/exports/ScrollView';
import { onceInSight } from '../in-sight/index.web';
import type { ListProps, Scrolling } from './scrolling/types';

const loadScrolling = () => import('./scrolling/index.web');

/**
 * Firefox remembers the offset of a covered element by its place in the page. If a list has taken
 * that place by the time it shows, as new results do under the search, it would start scrolled.
 */
const inheritsOffsets = CSS.supports('-moz-appearance', 'none');

/**
 * Replaces React Native Web's `ScrollView`, which is also the base of all lists. Events, snapping
 * and dragging are loaded by the first list that uses them.
 */
export default function ScrollView({ ref, ...props }: ListProps) {
  const { refreshControl, onScroll, ...others } = props;
  const node = useRef<HTMLElement>(null);
  const scrolling = useRef<Scrolling>(undefined);
  const getProps = useEffectEvent(() => props);
  const isWanted = Boolean(
    props.horizontal ||
      refreshControl ||
      props.snapToInterval ||
      props.snapToOffsets ||
      props.onScrollBeginDrag ||
      props.onScrollEndDrag ||
      props.onMomentumScrollBegin ||
      props.onMomentumScrollEnd,
  );

  useImperativeHandle<HTMLElement | null, HTMLElement | null>(ref, () => node.current, []);

  // Before the screen's own effects, which may scroll to where the list is to start.
  useLayoutEffect(() => {
    const list = node.current;
    if (list && inheritsOffsets) onceInSight(list, () => list.scrollTo(0, 0));
  }, []);

  useEffect(() => {
    if (!isWanted) return;
    const shown = new AbortController();
    loadScrolling().then(
      ({ addScrolling }) => {
        if (!node.current || shown.signal.aborted) return;
        scrolling.current = addScrolling(node.current, () => getProps(), shown.signal);
        scrolling.current.update();
      },
      // If they can't be loaded, the list still scrolls.
      () => {},
    );
    return () => shown.abort();
  }, [isWanted]);

  useEffect(() => scrolling.current?.update());

  // React Native Web reports the end of a scroll 100 ms late and reads the offset only then, which is
  // 0 if another screen covers the list by that time.
  const tellScroll: typeof onScroll = (event) => {
    if (node.current) onceInSight(node.current, () => onScroll?.(event));
  };

  return <BareScrollView {...others} onScroll={onScroll && tellScroll} ref={node} />;
}
