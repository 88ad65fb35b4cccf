/** Opens an empty window. Undefined if the browser refuses it, as most do outside a press. */
export function openWindow(features?: string): Window | undefined {
  // Not "about:blank", which Firefox loads late and over what is already written there.
  const page = window.open('', '_blank', features);
  if (!page) return undefined;
  // Whatever comes there must neither reach this window nor begin with a copy of what it has stored.
  page.opener = null;
  try {
    page.sessionStorage.clear();
  } catch {
    // Nothing was copied, since this browser stores nothing.
  }
  return page;
}
