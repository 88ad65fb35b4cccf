import type { Page } from '@playwright/test';

function findCutTexts(): string[] {
  const SLACK = 1.5;

  function boxesOf(text: Node, from = 0, to = text.textContent?.length ?? 0) {
    const range = document.createRange();
    range.setStart(text, from);
    range.setEnd(text, to);
    return [...range.getClientRects()].filter(({ width }) => width > 0);
  }

  /** A word's middle may break after a hyphen, soft ones included, and nowhere else. */
  const wordsOf = (text: Node) =>
    [...(text.textContent ?? '').matchAll(/[\p{L}\d]+/gu)].map(({ 0: word, index }) =>
      boxesOf(text, index + Math.min(1, word.length - 1), index + word.length),
    );

  /** What a list can still scroll into view is not cut off. */
  function isClipped(holder: Element, words: DOMRect[]) {
    let [sideways, downwards] = [true, true];
    for (let frame: Element | null = holder; frame; frame = frame.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(frame);
      const { left, right, bottom, width, height } = frame.getBoundingClientRect();
      // Folded away, or there for screen readers only.
      if (overflowY === 'hidden' && (width <= 1 || height <= 1)) return false;
      sideways &&= !/auto|scroll/.test(overflowX);
      downwards &&= !/auto|scroll/.test(overflowY);
      const sticksOut = (word: DOMRect) =>
        (sideways &&
          overflowX === 'hidden' &&
          (word.right > right + SLACK || word.left < left - SLACK)) ||
        (downwards && overflowY === 'hidden' && word.bottom - word.height / 4 > bottom);
      // What lies outside altogether waits to slide in, or is drawn only to be shared.
      if (words.some(sticksOut)) return !words.every(sticksOut) || frame === holder;
    }
    return false;
  }

  const cut = new Set<string>();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    const holder = text.parentElement;
    if (!holder?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const words = wordsOf(text);
    const isBroken = words.some((boxes) => new Set(boxes.map(({ top }) => top)).size > 1);
    if (isBroken || isClipped(holder, words.flat())) cut.add(holder.textContent ?? '');
  }
  return [...cut];
}

/** Texts that end in an ellipsis, stick out of what clips them, or break inside a word. */
export async function cutTexts(page: Page): Promise<string[]> {
  await page.evaluate(() => document.fonts.ready);
  const inFrames = await Promise.all(page.frames().map((frame) => frame.evaluate(findCutTexts)));
  return inFrames.flat();
}
