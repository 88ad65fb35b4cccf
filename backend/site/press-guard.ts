import { notePress, seeNow, startWait, waitOf } from '../../src/platform/press-guard/guard';

/*
 * Runs in the service's pages, where a press counts by the same rule as in the app. Typing and
 * scrolling are free.
 */

const controls = 'a[href], button, select, summary, [type="checkbox"], [type="radio"]';

const allControls = () => [...document.querySelectorAll(controls)];

interface Look {
  words: string;
  inView: string;
  onPage: string;
}

/** What each control said, and where it stood. */
let seen = new WeakMap<Element, Look>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Lets go of the controls whose time has come, and returns for the others. */
function release() {
  clearTimeout(timer);
  const waits = [...document.querySelectorAll('[data-held]')].map((control) => {
    const wait = waitOf(control);
    control.toggleAttribute('data-held', wait > 0);
    if (wait === 0) control.removeAttribute('data-early');
    return wait;
  });
  const next = Math.min(...waits.filter((wait) => wait > 0));
  if (next < Infinity) timer = setTimeout(release, next);
}

/** What a final control says includes its form, which tells why it was refused. */
function look(control: Element): Look {
  const { left, top } = control.getBoundingClientRect();
  const speaker = control.matches('[data-final]') ? control.closest('form') : control;
  return {
    words: `${speaker?.textContent} ${control.getAttribute('href')}`,
    inView: `${left} ${top}`,
    onPage: `${left + window.scrollX} ${top + window.scrollY}`,
  };
}

/** Scrolling moves a control in the view, or one that sticks to the view on the page. */
const isSame = (one: Look | undefined, other: Look) =>
  one?.words === other.words && (one.inView === other.inView || one.onPage === other.onPage);

function review() {
  for (const control of allControls()) {
    const before = seen.get(control);
    const present = look(control);
    seen.set(control, present);
    if (isSame(before, present)) continue;
    startWait(control, control.hasAttribute('data-final'));
    control.toggleAttribute('data-held', true);
  }
  seeNow();
  release();
}

/** One that still waits can't be touched, so a press on it meets what it lies on. */
function findControl({ target, clientX: x, clientY: y }: MouseEvent) {
  const control = target instanceof Element && target.closest(controls);
  if (control) return control;
  return allControls().find((one) => {
    const { left, right, top, bottom } = one.getBoundingClientRect();
    return one.hasAttribute('data-held') && x >= left && x < right && y >= top && y < bottom;
  });
}

function press(event: MouseEvent) {
  // Enter and Space arrive as clicks too, also Enter in a field, which presses the form's button.
  if (!event.isTrusted) return;
  const control = findControl(event);
  // By the time of the press, because a busy page handles it late.
  if (control && (!seen.has(control) || waitOf(control, event.timeStamp) > 0)) {
    event.preventDefault();
    event.stopImmediatePropagation();
    if (control.hasAttribute('data-final')) control.toggleAttribute('data-early', true);
  }
  note(event);
}

function note({ timeStamp }: Event) {
  notePress(timeStamp);
  release();
}

// Not at the window, where test runners stop the clicks that would miss their control.
document.addEventListener('click', press, true);
// On iPhones a finger beside all controls, as on a held one, makes no click.
document.addEventListener('pointerup', note, true);

/** Begins anew: whatever the page shows now has just come. */
function arrive() {
  seen = new WeakMap();
  review();
}

document.addEventListener('DOMContentLoaded', () => {
  // Tells of the first picture, and of each time that the app shows the page again.
  new IntersectionObserver(([entry]) => entry?.isIntersecting && arrive()).observe(
    document.documentElement,
  );
  new MutationObserver(review).observe(document.body, {
    attributeFilter: ['hidden', 'href', 'open'],
    characterData: true,
    childList: true,
    subtree: true,
  });
});
window.addEventListener('pageshow', ({ persisted }) => persisted && arrive());
