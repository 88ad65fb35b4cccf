import { type PointerEvent, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { comeToRest, useArrival } from '../press-guard';
import { BACKDROP_OPACITY, SWIPE_THRESHOLD } from './constants';
import type { SlidingPanel as Contract } from './types';

export type * from './types';
export { BACKDROP_OPACITY };

const UP = 'translateY(0px)';
const DOWN = 'translateY(100%)';

/** The pointer may move this far, and the press is still a click. */
const SLOP = 4;

const timing = { duration: 300, easing: 'cubic-bezier(.455,.03,.515,.955)' };

/**
 * Animates from the element's present state. Resolves to false when another animation has replaced
 * this one.
 */
async function run(element: HTMLElement | null, property: 'transform' | 'opacity', to: string) {
  if (!element) return false;
  const from = getComputedStyle(element)[property];
  for (const running of element.getAnimations()) running.cancel();
  element.style[property] = to;
  const isThere = getComputedStyle(element)[property] === from;
  if (isThere || window.matchMedia('(prefers-reduced-motion: reduce)').matches) return true;
  const animation = element.animate({ [property]: [from, to] }, timing);
  return animation.finished.then(
    () => true,
    () => false,
  );
}

export const SlidingPanel: Contract = ({
  isOpen,
  height,
  style,
  backdropColor,
  grip,
  children,
  onLeave,
  onDraggedOut,
  onClosed,
}) => {
  const panel = useRef<HTMLDivElement>(null);
  const backdrop = useRef<HTMLDivElement>(null);
  const grasp = useRef<{ y: number; isMoving: boolean }>(undefined);

  useArrival(isOpen);
  const slide = (isUp: boolean) => {
    run(backdrop.current, 'opacity', isUp ? String(BACKDROP_OPACITY) : '0');
    return run(panel.current, 'transform', isUp ? UP : DOWN);
  };

  const follow = useEffectEvent(async () => {
    const isDone = await slide(isOpen);
    if (!isDone) return;
    // What has just come to rest wasn't under the finger before.
    if (isOpen) comeToRest();
    else onClosed();
  });
  useLayoutEffect(() => {
    follow();
  }, [isOpen]);

  // Once the panel is closing, the hand no longer moves it: its way out always comes to its end.
  const drag = (event: PointerEvent<HTMLElement>) => {
    const held = grasp.current;
    if (!held || !panel.current || !isOpen) return;
    const way = event.clientY - held.y;
    if (!held.isMoving) {
      if (Math.abs(way) < SLOP) return;
      held.isMoving = true;
      event.currentTarget.setPointerCapture(event.pointerId);
    }
    panel.current.style.transform = `translateY(${Math.max(0, way)}px)`;
  };

  const letGo = async (event: PointerEvent<HTMLElement>) => {
    const held = grasp.current;
    grasp.current = undefined;
    if (!held?.isMoving || !isOpen) return;
    const isThrownOut = event.type === 'pointerup' && event.clientY - held.y > SWIPE_THRESHOLD;
    const isDone = await slide(!isThrownOut);
    if (isDone && isThrownOut) onDraggedOut?.();
  };

  return (
    <>
      <div
        ref={backdrop}
        aria-hidden
        onClick={onLeave}
        style={{ position: 'absolute', inset: 0, opacity: 0, background: backdropColor }}
      />
      <div
        ref={panel}
        style={{
          position: 'absolute',
          insetInline: 0,
          bottom: 0,
          display: 'flex',
          maxHeight: '100%',
          height,
          transform: DOWN,
        }}
      >
        <View style={[styles.panel, style]}>
          <div
            onPointerDown={({ clientY }) => {
              if (onDraggedOut) grasp.current = { y: clientY, isMoving: false };
            }}
            onPointerMove={drag}
            onPointerUp={letGo}
            onPointerCancel={letGo}
            style={{ touchAction: onDraggedOut ? 'none' : undefined, userSelect: 'none' }}
          >
            {grip}
          </div>
          {children}
        </View>
      </div>
    </>
  );
};

const styles = StyleSheet.create({ panel: { flex: 1 } });
