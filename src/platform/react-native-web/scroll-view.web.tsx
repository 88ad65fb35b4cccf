import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import BareScrollView from 'react-native-web/dist/exports/ScrollView';
import type { ListProps, Scrolling } from './scrolling/types';

const loadScrolling = () => import('./scrolling/index.web');

const isCovered = (node: HTMLElement) => node.getClientRects().length === 0;

/**
 * Calls back once the element is visible. React Native Web reports the end of a scroll 100 ms late
 * and reads the offset only then. If another screen covers the list by that time, the offset reads
 * 0, and the list would draw its first rows; so the end is reported when the list is visible again.
 */
function onceInSight(node: HTMLElement, tell: () => void) {
  if (!isCovered(node)) return tell();
  const returned = new ResizeObserver(() => {
    if (isCovered(node)) return;
    returned.disconnect();
    tell();
  });
  returned.observe(node);
}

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

  const tellScroll: typeof onScroll = (event) => {
    if (node.current) onceInSight(node.current, () => onScroll?.(event));
  };

  return <BareScrollView {...others} onScroll={onScroll && tellScroll} ref={node} />;
}
