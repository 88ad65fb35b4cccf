import type { OpenPage } from './index.web';

const css = `
.browser-sheet {
  width: 100vw; max-width: 100vw; height: 100dvh; max-height: 100dvh; margin: 0; padding: 0;
  border: 0; background: #fff;
}
.browser-sheet[open] { display: flex; flex-direction: column; }
.browser-sheet header {
  display: flex; align-items: center; gap: 8px; padding: 4px 12px; color: #1c1917;
  border-bottom: 1px solid #e7e0d6; font: 14px Inter, system-ui, sans-serif;
}
.browser-sheet button {
  width: 44px; height: 44px; border: 0; border-radius: 22px; background: none; color: inherit;
  font-size: 24px; line-height: 1; cursor: pointer;
}
.browser-sheet button:focus-visible { outline: 3px solid #a78bfa; }
.browser-sheet iframe { flex: 1; width: 100%; border: 0; }
`;

/** Covers the whole app with a page, for browsers that let no window open. */
export function openSheet(url: string): OpenPage {
  const dialog = document.createElement('dialog');
  dialog.className = 'browser-sheet';
  const style = document.createElement('style');
  style.textContent = css;
  const header = document.createElement('header');
  const close = document.createElement('button');
  close.type = 'button';
  close.textContent = '×';
  close.setAttribute('aria-label', 'Close');
  close.addEventListener('click', () => dialog.close());
  const address = document.createElement('span');
  address.textContent = new URL(url, window.location.href).host;
  const frame = document.createElement('iframe');
  frame.src = url;
  frame.title = address.textContent;

  header.append(close, address);
  dialog.append(style, header, frame);
  dialog.addEventListener('close', () => dialog.remove());
  document.body.append(dialog);
  dialog.showModal();
  return {
    window: () => frame.contentWindow,
    isClosed: () => !dialog.open,
    close: () => dialog.close(),
  };
}
