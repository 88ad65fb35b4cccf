import { clipboard } from '../clipboard';
import type { Share } from './types';

export type * from './types';

const isDismissal = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

/** Gives nothing when the browser has no sheet that takes this. */
export async function offerToShareSheet(data: ShareData) {
  if (!navigator.canShare?.(data)) return undefined;
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    return isDismissal(error) ? 'dismissed' : undefined;
  }
}

/** Browsers without a share sheet get the text on the clipboard, ready to be pasted. */
export const share: Share = async ({ title, message, url }) => {
  const action = await offerToShareSheet({ title, text: message, url });
  if (action) return { action };
  await clipboard.setString([message, url].filter(Boolean).join(' '));
  return { action: 'shared', wasCopied: true };
};
