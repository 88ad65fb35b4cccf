/** Their addresses run code, read the device's files or start any part of another app. */
const refused = ['javascript', 'data', 'blob', 'file', 'content', 'intent', 'vbscript', 'about'];

export const appScheme = 'vantora';

/** Lower case, without the colon; absent when the text is no whole address. */
export function schemeOf(url: string): string | undefined {
  return /^\s*([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase();
}

export function isRefused(url: string): boolean {
  const scheme = schemeOf(url);
  return scheme === undefined || refused.includes(scheme);
}
