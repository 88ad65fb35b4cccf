/*
 * Draws map markers in small groups, so that hundreds of them don't block the page. A marker first
 * renders nothing and queues a callback. A timer runs up to 25 callbacks per turn, and each makes
 * its marker draw its content and pin it to the map from the context. The queue and its flag are
 * shared by all maps on the page.
 */
import { createContext, use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { Pressable } from '../press-guard';
import type { OpenMap } from './engine.web';
import type { MapMarkerComponent, MapMarkerProps } from './types';

export const OpenMapContext = createContext<OpenMap | undefined>(undefined);

/** How many markers are drawn in one go. Hundreds at once would block the page. */
const perTurn = 25;
const waiting = new Set<() => void>();
let isTurnDue = false;

function takeTurn() {
  const turn = [...waiting].slice(0, perTurn);
  for (const work of turn) waiting.delete(work);
  // Set before drawing, because markers that mount during the draw may queue themselves and must
  // see whether a timer is pending. With 60 waiting, the turns draw 25, 25 and 10.
  isTurnDue = waiting.size > 0;
  if (isTurnDue) setTimeout(takeTurn);
  // Without `flushSync` React would draw several groups together.
  flushSync(() => {
    for (const work of turn) work();
  });
}

function inTurn(work: () => void): () => void {
  waiting.add(work);
  if (!isTurnDue) setTimeout(takeTurn);
  isTurnDue = true;
  return () => void waiting.delete(work);
}

function Pinned({
  coordinate: { latitude, longitude },
  anchor = { x: 0.5, y: 1 },
  zIndex = 0,
  tracksViewChanges: _alwaysInBrowsers,
  onPress,
  ...others
}: MapMarkerProps) {
  const map = use(OpenMapContext);
  const spot = useRef<HTMLDivElement>(null);

  // Depends on the two numbers, so a new coordinate object with equal values doesn't pin the
  // marker again.
  useLayoutEffect(
    () => (spot.current ? map?.pin(spot.current, { latitude, longitude }) : undefined),
    [map, latitude, longitude],
  );

  const anchored = { transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)` };
  return (
    <div ref={spot} style={{ zIndex }}>
      {onPress ? (
        <Pressable
          {...others}
          role="button"
          style={[anchored, { pointerEvents: 'auto' }]}
          onPress={() => onPress()}
        />
      ) : (
        <View {...others} role={others.accessibilityLabel ? 'img' : undefined} style={anchored} />
      )}
    </div>
  );
}

export const MapMarker: MapMarkerComponent = (props) => {
  const [isDue, setDue] = useState(false);
  useEffect(() => inTurn(() => setDue(true)), []);
  return isDue ? <Pinned {...props} /> : null;
};
