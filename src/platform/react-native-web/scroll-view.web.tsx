import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import BareScrollView from 'react-native-web/dist/exports/ScrollView';
import type { ListProps, Scrolling } from './scrolling/types';

const loadScrolling = () => import('./scrolling/index.web');

/**
 * Stands in for React Native Web's `ScrollView`, and so under every list. What it adds is fetched
 * by the first list that asks for any of it.
 */
export default function ScrollView({ ref, ...props }: ListProps) {
  const { refreshControl, ...others } = props;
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

  return <BareScrollView {...others} ref={node} />;
}
