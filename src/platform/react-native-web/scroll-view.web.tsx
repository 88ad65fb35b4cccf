import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import BareScrollView from 'react-native-web/dist/exports/ScrollView';
import type { ListProps, Scrolling } from './scrolling/types';

const loadScrolling = () => import('./scrolling/index.web');

const isCovered = (node: HTMLElement) => node.getClientRects().length === 0;

/**
 * React Native Web tells the end of a scroll 100 ms late, and reads the offset only then. A screen
 * covered meanwhile reads 0, though the browser brings it back where it was: a list that believed
 * the 0 would draw its first rows, far above those in sight. So this end is told on the return.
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
 * Stands in for React Native Web's `ScrollView`, and so under every list. What it adds is fetched
 * by the first list that asks for any of it.
 */
export default function ScrollView({ ref, ...props }: ListProps) {
  const { refreshControl, onScroll, ...others } = props;
  const node = useRef<HTMLElement>(null);
  const [scrolling, setScrolling] = useState<Scrolling>();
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
        setScrolling(addScrolling(node.current, () => getProps(), shown.signal));
      },
      // Without a connection the list still scrolls as the browser has it.
      () => {},
    );
    return () => shown.abort();
  }, [isWanted]);

  useEffect(() => scrolling?.update());

  const tellScroll: typeof onScroll = (event) => {
    if (node.current) onceInSight(node.current, () => onScroll?.(event));
  };

  return <BareScrollView {...others} onScroll={onScroll && tellScroll} ref={node} />;
}
