/*
 * A press counts for what the member saw. A control that has just appeared or moved, or now says
 * something else, takes none until it has stood still for a moment and the last press is some time
 * ago. An ignored press counts as the last one too, so pressing on and on never gets through. Typing
 * and scrolling are free, and so is a control that stays what it was.
 */
(() => {
  const usual = { still: 350, afterPress: 600 };
  /** What a form has sent can't always be taken back, so its button waits until it can be read. */
  const sending = { still: 1000, afterPress: 1000 };

  const controls = 'a[href], button, select, summary, [type="checkbox"], [type="radio"]';
  const waitsOf = (control) =>
    control.matches('form[method="post"] [type="submit"]') ? sending : usual;

  /** What each control said, and where it stood. */
  let seen = new WeakMap();
  const opensAt = new WeakMap();
  let pressedAt = 0;
  let timer;

  const held = () => [...document.querySelectorAll('[data-held]')];

  /** Lets go of the controls whose time has come, and returns for the others. */
  function release() {
    clearTimeout(timer);
    const now = performance.now();
    const waits = held().map((control) => {
      const wait = opensAt.get(control) - now;
      control.toggleAttribute('data-held', wait > 0);
      return wait;
    });
    const next = Math.min(...waits.filter((wait) => wait > 0));
    if (next < Infinity) timer = setTimeout(release, next);
  }

  function look(control) {
    const { left, top } = control.getBoundingClientRect();
    return {
      words: `${control.textContent} ${control.href}`,
      inView: `${left} ${top}`,
      onPage: `${left + window.scrollX} ${top + window.scrollY}`,
    };
  }

  /** Scrolling moves a control in the view, or one that sticks to the view on the page. */
  const isSame = (one, other) =>
    one?.words === other.words && (one.inView === other.inView || one.onPage === other.onPage);

  function review() {
    const now = performance.now();
    for (const control of document.querySelectorAll(controls)) {
      const before = seen.get(control);
      const present = look(control);
      seen.set(control, present);
      if (isSame(before, present)) continue;
      const { still, afterPress } = waitsOf(control);
      opensAt.set(control, Math.max(now + still, pressedAt + afterPress));
      control.toggleAttribute('data-held', true);
    }
    release();
  }

  function note({ timeStamp }) {
    release();
    pressedAt = timeStamp;
    for (const control of held()) {
      const opens = pressedAt + waitsOf(control).afterPress;
      opensAt.set(control, Math.max(opensAt.get(control), opens));
    }
    release();
  }

  function press(event) {
    // Enter and Space arrive as clicks too, also Enter in a field, which presses the form's button.
    if (!event.isTrusted) return;
    const control = event.target instanceof Element && event.target.closest(controls);
    // By the time of the press, because a busy page handles it late.
    if (control && !(event.timeStamp >= opensAt.get(control))) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
    note(event);
  }
  // Not at the window, where test runners stop the clicks that would miss their control.
  document.addEventListener('click', press, true);
  // On iPhones a finger beside all controls, as on a held one, makes no click.
  document.addEventListener('pointerup', note, true);

  /** Begins anew, as if a press had just been made: on the page before, or in the app around. */
  function arrive() {
    seen = new WeakMap();
    pressedAt = performance.now();
    review();
  }

  document.addEventListener('DOMContentLoaded', () => {
    // Tells of the first picture, and of each time that the app shows the page again.
    new IntersectionObserver(([{ isIntersecting }]) => isIntersecting && arrive()).observe(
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
})();
