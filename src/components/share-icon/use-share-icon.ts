import { useId, useRef } from 'react';
import { icons } from '@/design-system/assets';
import { os } from '@/platform/os';
import { randomUuid } from '@/platform/random';
import { share as openShareSheet } from '@/platform/share';
import { messageOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { customAlert, useAppDispatch } from '@/store';

/** Presses that follow each other within this time count as one. */
const BURST_MS = 700;

interface ShareOptions {
  title?: string;
  share: { message?: string | null; url?: string | null };
  disabled?: boolean;
  trackData?: Readonly<Record<string, unknown>>;
}

/** Shares the link. Resolves to whether it was copied instead, because there is no share sheet. */
async function shareLink(url: string, message: string, trackData: ShareOptions['trackData']) {
  const shareId = randomUuid();
  const params = { ...trackData, share_id: shareId };
  try {
    const tagged = `${url}${url.includes('?') ? '&' : '?'}share_id=${shareId}`;
    const { wasCopied, ...result } = await openShareSheet({ url: tagged, message });
    if (result.action === 'shared') trackEvent('share', { ...params, result });
    else trackEvent('share_cancelled', { ...params, error: result.action });
    return wasCopied;
  } catch (error) {
    trackEvent('share_cancelled', {
      ...params,
      error: messageOf(error) ?? String(error),
    });
  }
}

/** Shares a link that contains a new id, which the event has too. */
export function useShareIcon({
  title,
  share: { message, url },
  disabled,
  trackData,
}: ShareOptions) {
  const id = useId();
  const dispatch = useAppDispatch();
  const { t } = useTranslation('code_cross');
  const lastPress = useRef(Number.NEGATIVE_INFINITY);

  // Shares at the first of several quick presses and not after the last: browsers open their share
  // sheet only during a press.
  function onPressShare() {
    if (!url || !message) return;
    const now = performance.now();
    const isRepeat = now - lastPress.current < BURST_MS;
    lastPress.current = now;
    if (isRepeat) return;
    shareLink(url, message, trackData).then((wasCopied) => {
      if (wasCopied) dispatch(customAlert.showAlert({ title: t('share.link_copied') }));
    });
  }

  return {
    onPressShare,
    icon: {
      id,
      icon: os === 'android' ? icons.ShareAndroid : icons.ShareIos,
      disabled: !url || !message || Boolean(disabled),
      onPress: onPressShare,
      title,
      accessible: false,
    },
  };
}
