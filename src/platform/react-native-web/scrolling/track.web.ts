/*
 * Moves a list to its resting place and tells the screen about it in the order of a phone. A
 * movement goes through `take`, `letGo` and `runOut`: the first stores the origin that the last
 * needs to choose a stop. After the glide the phase is "still" again.
 */
import { restingPlace } from './snap';
import type { ListEvent, ListProps } from './types';

const GLIDE_MS = 320;

/**
 * Follows one movement of a list from its start until it is at rest, and calls the same events as
 * on a phone.
 */
export function createTrack(node: HTMLElement, getProps: () => ListProps) {
  let phase: 'still' | 'dragged' | 'running' = 'still';
  let from = 0;
  let frame = 0;

  const side = () => (getProps().horizontal ? 'scrollLeft' : 'scrollTop');
  const offset = () => node[side()];
  const moveTo = (next: number) => {
    node[side()] = next;
  };

  function tell(name: ListEvent) {
    getProps()[name]?.({
      timeStamp: Date.now(),
      nativeEvent: {
        contentOffset: { x: node.scrollLeft, y: node.scrollTop },
        contentSize: { width: node.scrollWidth, height: node.scrollHeight },
        layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
        contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
        zoomScale: 1,
      },
    });
  }

  function stop() {
    cancelAnimationFrame(frame);
    frame = 0;
    const wasRunning = phase === 'running';
    // Set before the event, so that a listener already finds the list at rest.
    phase = 'still';
    if (wasRunning) tell('onMomentumScrollEnd');
  }

  function glideTo(target: number) {
    const start = { offset: offset(), time: performance.now() };
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    let last = start.offset;
    const step = () => {
      // The screen has scrolled the list itself in the meantime.
      if (Math.abs(offset() - last) > 2) return stop();
      const isThere = isCalm || Math.abs(target - start.offset) < 1;
      const done = isThere ? 1 : Math.min(1, (performance.now() - start.time) / GLIDE_MS);
      // Slows down towards the target: from 300 to 620, half the time leads to 580.
      moveTo(target + (start.offset - target) * (1 - done) ** 3);
      // Read back, because the browser may round or limit the offset, which mustn't pass for a
      // scroll by the screen.
      last = offset();
      // Ends one frame after the last move, also when the list jumped there at once.
      frame = requestAnimationFrame(done < 1 ? step : stop);
    };
    step();
  }

  return {
    offset,
    moveTo,
    phase: () => phase,
    isGliding: () => frame !== 0,
    halt: () => cancelAnimationFrame(frame),
    take(origin: number) {
      // A list caught in its glide stays where it is, and that glide reports no end.
      cancelAnimationFrame(frame);
      frame = 0;
      phase = 'dragged';
      from = origin;
      tell('onScrollBeginDrag');
    },
    letGo() {
      phase = 'running';
      tell('onScrollEndDrag');
      tell('onMomentumScrollBegin');
    },
    runOut(velocity: number) {
      const props = getProps();
      const viewport = props.horizontal ? node.clientWidth : node.clientHeight;
      // The furthest offset: content of 1390 in a viewport of 390 gives 1000.
      const end = (props.horizontal ? node.scrollWidth : node.scrollHeight) - viewport;
      glideTo(restingPlace(props, { from, at: offset(), velocity, viewport, end }));
    },
  };
}

export type Track = ReturnType<typeof createTrack>;
