import { clipboard } from '../clipboard';
import type { Share } from './types';

export type * from './types';

const isDismissal = (error: unknown) =>
  error instanceof DOMException && error.name === 'AbortError';

/** Browsers without a share sheet get the text on the clipboard, ready to be pasted. */
export const share: Share = async ({ title, message, url }) => {
  const data = { title, text: message, url };
  if (navigator.canShare?.(data)) {
    try {
      await navigator.share(data);
      return { action: 'shared' };
    } catch (error) {
      if (isDismissal(error)) return { action: 'dismissed' };
    }
  }
  await clipboard.setString([message, url].filter(Boolean).join(' '));
  return { action: 'shared' };
};
