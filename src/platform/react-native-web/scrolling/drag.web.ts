/** A press with an unsteady hand is still a press. */
const SLOP = 6;

/** The speed at letting go is that of the last moment only. */
const RECENT_MS = 100;

const OWN_DRAG = 'input,textarea,[role=slider]';

/** Of lists inside each other, the innermost that can follow a move gets it. */
const taken = new WeakSet<Event>();

interface Drag {
  axis: 'clientX' | 'clientY';
  /** Asked once the pointer has moved along the axis, by `way`. */
  begin(press: PointerEvent, way: number): boolean;
  move(way: number): void;
  end(velocity: number): void;
}

/** The press that began a drag must not press what it ends on. */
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
    // The button was let go where the list could not hear it.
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
  // Otherwise the browser carries the picture under the pointer away.
  node.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
}
