import { Share as SystemShare } from 'react-native';
import { os } from '../os';
import type { Share } from './types';

export type * from './types';

/** Android's share sheet takes only one text, so the address is added to the message. */
export const share: Share = async ({ title, message, url }) => {
  const text = [message, os === 'android' ? url : undefined].filter(Boolean).join(' ');
  const content =
    os === 'ios' && url ? { title, url, message: text || undefined } : { title, message: text };
  const { action } = await SystemShare.share(content, { subject: title, dialogTitle: title });
  return { action: action === SystemShare.dismissedAction ? 'dismissed' : 'shared' };
};
