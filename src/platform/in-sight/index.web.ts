const isCovered = (node: HTMLElement) => node.getClientRects().length === 0;

/**
 * Calls back once no other screen covers the element, which is at once if none does. Browsers give a
 * covered one no size and no offset, and it takes none either. Returns a function that stops waiting.
 */
export function onceInSight(node: HTMLElement, tell: () => void): () => void {
  if (!isCovered(node)) {
    tell();
    return () => {};
  }
  const returned = new ResizeObserver(() => {
    if (isCovered(node)) return;
    returned.disconnect();
    tell();
  });
  returned.observe(node);
  return () => returned.disconnect();
}
