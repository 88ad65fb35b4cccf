import { clipboard } from '../clipboard';
import type { Share } from './types';

export type * from './types';

const isDismissal = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

/** Opens the browser's share sheet. Undefined if there is none that takes this. */
export async function offerToShareSheet(data: ShareData) {
  if (!navigator.canShare?.(data)) return undefined;
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    return isDismissal(error) ? 'dismissed' : undefined;
  }
}

/** Copies the text to the clipboard if the browser has no share sheet. */
export const share: Share = async ({ title, message, url }) => {
  const action = await offerToShareSheet({ title, text: message, url });
  if (action) return { action };
  await clipboard.setString([message, url].filter(Boolean).join(' '));
  return { action: 'shared', wasCopied: true };
};
