import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable, View } from 'react-native';
import type { OpenMap } from './engine.web';
import type { MapMarkerComponent } from './types';

type Pin = ReturnType<OpenMap['pin']>;

export const OpenMapContext = createContext<OpenMap | undefined>(undefined);

/** Hundreds of markers in one go would hold up the page, so they come a few at a time, in order. */
const perTurn = 25;
const waiting = new Set<() => void>();
let isTurnDue = false;

function takeTurn() {
  for (const work of [...waiting].slice(0, perTurn)) {
    waiting.delete(work);
    work();
  }
  isTurnDue = waiting.size > 0;
  if (isTurnDue) setTimeout(takeTurn, 4);
}

function inTurn(work: () => void): () => void {
  waiting.add(work);
  if (!isTurnDue) setTimeout(takeTurn);
  isTurnDue = true;
  return () => void waiting.delete(work);
}

const stack = (element: HTMLElement, zIndex: number) =>
  element.style.setProperty('z-index', String(zIndex));

export const MapMarker: MapMarkerComponent = ({
  coordinate: { latitude, longitude },
  anchor = { x: 0.5, y: 1 },
  zIndex = 0,
  tracksViewChanges: _alwaysInBrowsers,
  onPress,
  ...others
}) => {
  const map = use(OpenMapContext);
  const [placed, setPlaced] = useState<{ element: HTMLElement; pin: Pin }>();
  const where = useEffectEvent(() => ({ latitude, longitude }));

  useEffect(() => {
    if (!map) return;
    let pin: Pin | undefined;
    const withdraw = inTurn(() => {
      const element = document.createElement('div');
      pin = map.pin(element, where());
      setPlaced({ element, pin });
    });
    return () => {
      withdraw();
      pin?.remove();
    };
  }, [map]);
  useEffect(() => placed?.pin.move({ latitude, longitude }), [placed, latitude, longitude]);
  useEffect(() => placed && stack(placed.element, zIndex), [placed, zIndex]);

  if (!placed) return null;
  const style = {
    transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`,
    pointerEvents: onPress ? 'auto' : 'none',
  } as const;
  return createPortal(
    onPress ? (
      <Pressable {...others} role="button" style={style} onPress={() => onPress()} />
    ) : (
      <View {...others} role={others.accessibilityLabel ? 'img' : undefined} style={style} />
    ),
    placed.element,
  );
};
