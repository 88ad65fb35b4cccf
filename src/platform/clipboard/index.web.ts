import type { Clipboard } from './types';

export type * from './types';

/** For pages without a secure address, which may not use the clipboard directly. */
function copyBySelection(text: string) {
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  const focused = document.activeElement;
  field.select();
  const copied = document.execCommand('copy');
  field.remove();
  if (focused instanceof HTMLElement) focused.focus({ preventScroll: true });
  if (!copied) throw new Error('The browser did not copy the text');
}

export const clipboard: Clipboard = {
  getString: async () => (await navigator.clipboard?.readText()) ?? '',
  async setString(text) {
    try {
      await navigator.clipboard.writeText(text);
    } catch {
      copyBySelection(text);
    }
  },
};
