/** The mouse may move this far, and the press is still a click. */
const SLOP = 6;

/** The speed at the end of a drag is measured over this time. */
const RECENT_MS = 100;

const OWN_DRAG = 'input,textarea,[role=slider]';

/** Moves that a list has taken, so that of nested lists only the innermost follows them. */
const taken = new WeakSet<Event>();

interface Drag {
  axis: 'clientX' | 'clientY';
  /**
   * Called when the pointer has moved by `way` along the axis. Returns whether the list follows it.
   */
  begin(press: PointerEvent, way: number): boolean;
  move(way: number): void;
  end(velocity: number): void;
}

/** Stops the click at the end of a drag. */
function swallowClick() {
  const swallow = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

export function followDrags(node: HTMLElement, drag: Drag, signal: AbortSignal) {
  const { axis } = drag;
  const across = axis === 'clientX' ? 'clientY' : 'clientX';
  let press: PointerEvent | undefined;
  let moves: PointerEvent[] | undefined;

  function down(event: PointerEvent) {
    const isOwn = event.target instanceof Element && event.target.closest(OWN_DRAG);
    if (event.button === 0 && event.isPrimary && !isOwn) press = event;
  }

  function move(event: PointerEvent) {
    if (event.pointerId !== press?.pointerId) return;
    // The button was released outside the window.
    if (event.buttons === 0) return up(event);
    const way = event[axis] - press[axis];
    if (!moves) {
      if (Math.abs(way) < Math.max(SLOP, Math.abs(event[across] - press[across]))) return;
      if (taken.has(press) || !drag.begin(press, way)) {
        press = undefined;
        return;
      }
      taken.add(press);
      node.setPointerCapture(event.pointerId);
      node.style.userSelect = 'none';
      window.getSelection()?.removeAllRanges();
    }
    moves = [...(moves ?? []).slice(-8), event];
    drag.move(way);
  }

  function up(event: PointerEvent) {
    if (event.pointerId !== press?.pointerId) return;
    const made = moves;
    press = undefined;
    moves = undefined;
    if (!made) return;
    node.style.userSelect = '';
    swallowClick();
    const first = made.find(({ timeStamp }) => event.timeStamp - timeStamp < RECENT_MS);
    const isThrown = first && event.type === 'pointerup';
    const time = isThrown ? Math.max(16, event.timeStamp - first.timeStamp) : 0;
    drag.end(isThrown ? (event[axis] - first[axis]) / time : 0);
  }

  node.addEventListener('pointerdown', down, { signal });
  node.addEventListener('pointermove', move, { signal });
  node.addEventListener('pointerup', up, { signal });
  node.addEventListener('pointercancel', up, { signal });
  // Stops the browser from dragging the picture itself.
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}
