import type { Page } from '@playwright/test';

function findCutTexts(): string[] {
  const SLACK = 1.5;

  function boxesOf(text: Node, from = 0, to = text.textContent?.length ?? 0) {
    const range = document.createRange();
    range.setStart(text, from);
    range.setEnd(text, to);
    return [...range.getClientRects()].filter(({ width }) => width > 0);
  }

  /**
   * The boxes of each word. A word has several if it breaks inside; a break after a hyphen doesn't
   * count.
   */
  const wordsOf = (text: Node) =>
    [...(text.textContent ?? '').matchAll(/[\p{L}\d]+/gu)].map(({ 0: word, index }) =>
      boxesOf(text, index + Math.min(1, word.length - 1), index + word.length),
    );

  /** Whether a text is cut off. It isn't if it can be scrolled into view. */
  function isClipped(holder: Element, words: DOMRect[]) {
    let [sideways, downwards] = [true, true];
    for (let frame: Element | null = holder; frame; frame = frame.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(frame);
      const { left, right, bottom, width, height } = frame.getBoundingClientRect();
      // Hidden on purpose, or only for screen readers.
      if (overflowY === 'hidden' && (width <= 1 || height <= 1)) return false;
      sideways &&= !/auto|scroll/.test(overflowX);
      downwards &&= !/auto|scroll/.test(overflowY);
      const sticksOut = (word: DOMRect) =>
        (sideways &&
          overflowX === 'hidden' &&
          (word.right > right + SLACK || word.left < left - SLACK)) ||
        (downwards && overflowY === 'hidden' && word.bottom - word.height / 4 > bottom);
      // Elements that are completely outside are waiting to slide in, or are drawn only for
      // sharing.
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

/** Texts that end with an ellipsis, are cut off, or break inside a word. */
export async function cutTexts(page: Page): Promise<string[]> {
  await page.evaluate(() => document.fonts.ready);
  const inFrames = await Promise.all(page.frames().map((frame) => frame.evaluate(findCutTexts)));
  return inFrames.flat();
}
