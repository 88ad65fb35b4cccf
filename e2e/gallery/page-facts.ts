/**
 * Measurements that run inside the page. The function is sent there as text, so it can't use
 * anything outside it.
 */
export interface Finding {
  /**
   * Short key of the failed check, such as `contrast` or `target`; `scan` prints it before the
   * colon.
   */
  rule: string;
  /**
   * Role and name of the element, except for the rule `id`, where it is the repeated id itself.
   */
  element: string;
  detail: string;
}

/**
 * Collects all faults instead of stopping at the first one, and returns an empty array if there
 * are none. It scrolls the page while it measures targets, so the scroll position afterwards is
 * not the one it started with.
 */
export function findFaults(): Finding[] {
  type Color = [red: number, green: number, blue: number, alpha: number];

  const PRESSED =
    '[role=button],[role=link],[role=checkbox],[role=radio],[role=switch],[role=slider],' +
    '[role=combobox],[role=option],[role=tab],[role=menuitem],button,a[href],input,textarea';
  const findings: Finding[] = [];
  const report = (rule: string, element: Element, detail: string) => {
    const name = element.getAttribute('aria-label') ?? element.textContent ?? '';
    const role = element.getAttribute('role') ?? element.tagName.toLowerCase();
    findings.push({ rule, element: `${role} "${name.slice(0, 40)}"`, detail });
  };
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const UNUSED = '[aria-disabled=true],[aria-busy=true]';
  const isUnused = (element: Element) => element.closest(UNUSED);
  const unusedNames = new Set(
    [...document.querySelectorAll(UNUSED)].map((element) => element.getAttribute('aria-label')),
  );

  // Takes the numbers in the order of `rgb()` and `rgba()`. A missing alpha means opaque: `rgb(0,
  // 0, 0)` becomes [0, 0, 0, 1].
  const parse = (color: string): Color => {
    const [red = 0, green = 0, blue = 0, alpha = 1] = (color.match(/[\d.]+/g) ?? []).map(Number);
    return [red, green, blue, alpha];
  };
  // Blends by the alpha of the upper colour: white at 0.2 over black gives 51 in each channel. The
  // ground below must be opaque, as the result is given alpha 1.
  const over = (top: Color, below: Color): Color => {
    const mix = (a: number, b: number) => a * top[3] + b * (1 - top[3]);
    return [mix(top[0], below[0]), mix(top[1], below[1]), mix(top[2], below[2]), 1];
  };
  // Climbs until a background is opaque, then blends the translucent ones over it on the way back.
  // Above the root it assumes white.
  const groundOf = (element: Element | null): Color => {
    if (!element) return [255, 255, 255, 1];
    const own = parse(getComputedStyle(element).backgroundColor);
    return own[3] === 1 ? own : over(own, groundOf(element.parentElement));
  };
  const luminance = ([red, green, blue]: Color) => {
    const [r = 0, g = 0, b = 0] = [red, green, blue].map((part) => {
      const share = part / 255;
      return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  // Sorting makes the order of the arguments irrelevant. Equal colours give 1, black and white
  // give 1.05 / 0.05 = 21.
  const contrast = (one: Color, other: Color) => {
    const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
    return (light + 0.05) / (dark + 0.05);
  };

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const element = texts.currentNode.parentElement;
    if (!element || !texts.currentNode.textContent?.trim()) continue;
    if (!isShown(element) || isUnused(element) || element.closest('svg,style,script')) continue;
    // The label of a disabled field has too little contrast on purpose.
    if (unusedNames.has(element.textContent)) continue;
    const { color, fontSize, fontWeight } = getComputedStyle(element);
    const size = Number.parseFloat(fontSize);
    // Bold text counts as large earlier: 20 px at weight 700 needs a ratio of 3, at weight 400 it
    // needs 4.5.
    const isLarge = size >= 24 || (size >= 18.66 && Number(fontWeight) >= 700);
    const ground = groundOf(element);
    // The text colour can be translucent too, so it is blended with its ground before the
    // comparison.
    const ratio = contrast(over(parse(color), ground), ground);
    if (ratio < (isLarge ? 3 : 4.5)) {
      report('contrast', element, `${ratio.toFixed(2)}, ${color} on ${ground.slice(0, 3)}`);
    }
  }

  /** Half the height of a target, just inside its edge; targets are at least 44 high. */
  const HALF = 21;
  for (const target of document.querySelectorAll(PRESSED)) {
    if (!isShown(target)) continue;
    // Stands before the skip below, so that nesting is reported for disabled and busy targets as
    // well.
    const inner = target.querySelector(PRESSED);
    if (inner) report('nested', target, `holds ${inner.getAttribute('role') ?? inner.tagName}`);
    // A link inside a sentence may be as high as its line.
    const isInSentence = target.role === 'link' && getComputedStyle(target).display === 'inline';
    if (isUnused(target) || isInSentence) continue;

    // `elementFromPoint` finds nothing outside the viewport, so the target has to be scrolled in
    // before it is measured.
    target.scrollIntoView({ block: 'center' });
    const { left, top, width, height } = target.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    const holder = target.matches('input,textarea') ? target.parentElement : target;
    // Probes 21 above and below the middle. A target 30 high around y = 100 spans 85 to 115 and is
    // asked at 79 and 121, so it passes only if something inside its holder extends that far.
    // Anything lying over it fails it too.
    const answers = [-HALF, HALF].every((way) =>
      holder?.contains(document.elementFromPoint(x, y + way)),
    );
    if (!answers) report('target', target, `${Math.round(height)} high, and nothing around it`);
  }

  for (const hidden of document.querySelectorAll('[aria-hidden=true]')) {
    // `aria-hidden` removes content from screen readers but not from the tab order, so focus could
    // land on something that is never announced.
    const reached = hidden.querySelector('[tabindex="0"],button,input,textarea,a[href]');
    if (reached && isShown(reached)) report('hidden', hidden, 'can be reached by the tab key');
  }
  const ids = [...document.querySelectorAll('[id]')].map(({ id }) => id);
  // The filter keeps the second and later copies, and the set reduces them, so an id used three
  // times is reported once.
  for (const id of new Set(ids.filter((one, index) => ids.indexOf(one) !== index))) {
    findings.push({ rule: 'id', element: id, detail: 'stands twice on the page' });
  }
  for (const element of document.querySelectorAll('[aria-describedby]')) {
    const id = element.getAttribute('aria-describedby') ?? '';
    if (!document.getElementById(id)) report('reference', element, `no element "${id}"`);
  }
  return findings;
}
