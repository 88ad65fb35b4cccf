/**
 * Schemes that are never opened: they run code, read files of the device or start parts of other
 * apps.
 */
const refused = ['javascript', 'data', 'blob', 'file', 'content', 'intent', 'vbscript', 'about'];

export const appScheme = 'vantora';

/** The scheme in lower case without the colon; undefined when the text is no whole address. */
export function schemeOf(url: string): string | undefined {
  return /^\s*([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase();
}

export function isRefused(url: string): boolean {
  const scheme = schemeOf(url);
  return scheme === undefined || refused.includes(scheme);
}
