/** A control as a person sees it. */
export interface Control {
  name: string;
  /** Equal for the rows of a list. */
  kind: string;
  /** Its centre in the window. */
  x: number;
  y: number;
  /** Whether something else lies above it. One that must be scrolled to isn't covered. */
  isCovered: boolean;
}

/** What is met instead of a name, because tabs always take presses. */
export const TAB = 'a tab';

export interface Surroundings {
  /** Those with the same name as an earlier one are left out. */
  controls: Control[];
  titles: string[];
  /** What lies at the given place, whether or not it takes presses. */
  here?: string;
  focused?: string;
}

export interface Asked {
  place?: { x: number; y: number };
  /** The name of the control to scroll to. */
  wanted?: string;
  /** Whether that one also gets the focus. */
  isFocused?: boolean;
  tab: string;
}

/** Runs in the page. Looks into frames, too. */
export function lookAround({ place, wanted, isFocused, tab }: Asked): Surroundings {
  const CONTROLS =
    'a[href], button, [tabindex="0"], [role="button"], [role="link"], [role="checkbox"], [role="radio"], [role="switch"], [role="tab"], [role="option"]';
  const TITLES = 'h1, h2, h3, [role="heading"]';
  const found: Surroundings = { controls: [], titles: [] };

  const isInReach = (one: Element) =>
    one.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !one.closest('[inert], [aria-hidden="true"], :disabled, [aria-disabled="true"]');
  /** Without amounts and times, which may count on. */
  const nameOf = (one: Element) =>
    (one.getAttribute('aria-label') || one.textContent).replace(/[\d\s]+/g, ' ').trim();

  function look(page: Document, left: number, top: number) {
    const all = [...page.querySelectorAll(`iframe, ${TITLES}, ${CONTROLS}`)].filter(isInReach);
    for (const one of all) {
      if (one instanceof HTMLIFrameElement) {
        const { x, y } = one.getBoundingClientRect();
        if (one.contentDocument) look(one.contentDocument, left + x, top + y);
        continue;
      }
      const name = nameOf(one);
      if (!one.matches(CONTROLS)) {
        found.titles.push(name);
        continue;
      }
      const met = one.matches('[role="tab"]') ? tab : name;
      const isKnown = found.controls.some((control) => control.name === name);
      const boxOf = () => one.getBoundingClientRect();
      const frontOf = ({ x, y, width, height }: DOMRect) =>
        page.elementFromPoint(x + width / 2, y + height / 2);
      if (name === wanted && !isKnown) {
        if (!one.contains(frontOf(boxOf()))) {
          one.scrollIntoView({ block: 'center', behavior: 'instant' });
        }
        // Not `instanceof`, because each frame has its own classes.
        if (isFocused && 'focus' in one && typeof one.focus === 'function') one.focus();
      }
      if (one === page.activeElement) found.focused = met;
      const box = boxOf();
      const [x, y] = [left + box.x, top + box.y];
      const isHere =
        place &&
        place.x >= x &&
        place.x < x + box.width &&
        place.y >= y &&
        place.y < y + box.height;
      if (isHere) found.here = met;
      if (isKnown || !name || !box.width) continue;
      const front = frontOf(box);
      found.controls.push({
        name,
        kind: [one.className, one.parentElement?.className].join(),
        x: x + box.width / 2,
        y: y + box.height / 2,
        isCovered: front !== null && !one.contains(front),
      });
    }
  }
  look(document, 0, 0);
  return found;
}
