/*
 * Shows a web page in an iframe inside a modal dialog and returns the handle by which its opener
 * watches and closes it. The close button, an `escape` message from the page and the handle's
 * `close` all go through `dialog.close()`, so that one `close` listener does the cleaning up.
 * Other messages from the page move the frame to a new address or rename the bar.
 */
import { frameRights, listenToPage } from '../page-messages';
import { arrive } from '../press-guard';
import type { OpenPage } from './index.web';
import type { SessionLook } from './types';

export interface SheetLook extends Partial<SessionLook> {
  /** Covers the whole app; otherwise its top stays visible above the page. */
  fullScreen?: boolean;
}

/**
 * `display: flex` applies to `[open]` only, because it would otherwise override the browser's own
 * hiding of a closed dialog.
 */
const css = `
.browser-sheet {
  box-sizing: border-box; width: 100%; max-width: 100%; height: calc(100dvh - 44px);
  max-height: none; margin: auto 0 0; padding: 0; border: 0; border-radius: 20px 20px 0 0;
  overflow: hidden; background: #fff;
}
.browser-sheet.full { height: 100dvh; border-radius: 0; }
.browser-sheet::backdrop { background: #1c144399; }
.browser-sheet[open] { display: flex; flex-direction: column; }
.browser-sheet header {
  display: flex; align-items: center; gap: 8px; padding: 4px 12px;
  background: var(--toolbar, #fff); border-bottom: 1px solid #1c144322;
  color: #1c1443; font: 500 15px Inter, system-ui, sans-serif;
}
.browser-sheet header span { overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
.browser-sheet button {
  flex: none; width: 44px; height: 44px; border: 4px solid transparent; border-radius: 22px;
  background: var(--second, none) padding-box;
  color: var(--controls, inherit); font-size: 24px; line-height: 1; cursor: pointer;
}
.browser-sheet button:focus-visible { outline: 3px solid #a78bfa; outline-offset: -3px; }
.browser-sheet iframe { flex: 1; width: 100%; border: 0; }
`;

function makeHeader(closeLabel: string | undefined, onClose: () => void) {
  const header = document.createElement('header');
  const close = document.createElement('button');
  close.type = 'button';
  close.textContent = '×';
  if (closeLabel) close.setAttribute('aria-label', closeLabel);
  close.addEventListener('click', onClose);
  const title = document.createElement('span');
  header.append(close, title);
  return { header, title };
}

/** Shows a page in a frame over the app, with a bar in the given colours. */
export function openSheet(url: string, look: SheetLook): OpenPage {
  const dialog = document.createElement('dialog');
  dialog.className = look.fullScreen ? 'browser-sheet full' : 'browser-sheet';
  const colors = {
    '--toolbar': look.toolbar,
    '--second': look.secondaryToolbar,
    '--controls': look.controls,
  };
  for (const [name, color] of Object.entries(colors)) {
    // A colour left out keeps its property unset, so that the fallback in the stylesheet's `var()`
    // applies.
    if (color) dialog.style.setProperty(name, color);
  }
  const style = document.createElement('style');
  style.textContent = css;
  const { header, title } = makeHeader(look.closeLabel, () => dialog.close());
  // The host serves as the title until the page reports its own. `new URL` throws without a full
  // address.
  title.textContent = new URL(url).host;
  const frame = document.createElement('iframe');
  frame.setAttribute('sandbox', frameRights);
  frame.src = url;
  frame.title = title.textContent;
  dialog.setAttribute('aria-label', title.textContent);
  // Takes a function, because the frame has no window until the dialog is attached below.
  const stopListening = listenToPage(
    () => frame.contentWindow,
    (message) => {
      if (message.type === 'escape') dialog.close();
      // `replace` adds no entry to the history that the tab shares with its frames.
      if (message.type === 'follow' || message.type === 'replace' || message.type === 'back')
        frame.contentWindow?.location.replace(message.url);
      if (message.type !== 'state' || !message.title) return;
      title.textContent = message.title;
      frame.title = message.title;
      dialog.setAttribute('aria-label', message.title);
    },
  );

  dialog.append(style, header, frame);
  // Also runs when the browser closes the dialog on the Escape key. The event follows `close()` a
  // little later, but `isClosed` is true at once.
  dialog.addEventListener('close', () => {
    stopListening();
    dialog.remove();
  });
  document.body.append(dialog);
  // Throws if the dialog isn't in the document yet, so the append comes first.
  dialog.showModal();
  arrive();
  return {
    window: () => frame.contentWindow,
    isClosed: () => !dialog.open,
    close: () => dialog.close(),
  };
}
