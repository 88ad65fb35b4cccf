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

/** By a link, because `location` would tell the page which site has opened it. */
export function showPage({ document: empty }: Window, url: string): void {
  const link = empty.createElement('a');
  Object.assign(link, { href: url, rel: 'noreferrer', hidden: true });
  empty.body.append(link);
  link.click();
}
