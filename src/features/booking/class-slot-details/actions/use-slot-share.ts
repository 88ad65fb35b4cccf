/*
 * Builds the message and the link for sharing a class and hands them to the share icon hook. Both
 * come from the server's share data if there is some; otherwise the message is a translated text.
 */
import { useShareIcon } from '@/components/share-icon';
import { currentConfig } from '@/shell/config';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { type Fields, ownWordsOf } from '../../server-records';
import type { SlotFacts } from '../model';

/**
 * Takes a finished query string as it is, or an object whose values are turned into text.
 * URLSearchParams does the encoding: a slotId of 'a b' becomes slotId=a+b.
 */
function slotLink(query: unknown) {
  const pairs = Object.entries(fieldsOf(query)).map(([name, value]) => [name, String(value)]);
  const encoded = new URLSearchParams(typeof query === 'string' ? query : pairs);
  return `https://${currentConfig.DEEPLINKS_KESTOVA_DOMAIN}/view/slot-detail?${encoded}`;
}

/**
 * Shares the class. Without share data from the server, the link contains the slot with which the
 * screen was opened.
 */
export function useSlotShare({ shareParams, slotId }: SlotFacts, trackData: Fields) {
  const { t } = useTranslation('booking');
  // The slot id also steps in if share data exists but has no query. With neither, the class is
  // shared without a link.
  const query = shareParams?.urlQueryParams ?? (slotId ? { slotId } : undefined);
  const message = shareParams
    ? ownWordsOf(t, shareParams.message)
    : t('slot_detail.share_message_confirmed.description');
  return useShareIcon({ share: { message, url: query ? slotLink(query) : undefined }, trackData });
}
