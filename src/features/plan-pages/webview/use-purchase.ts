import { useApolloClient } from '@apollo/client/react';
import { use, useEffect, useRef } from 'react';
import { askForMember, leavePurchase, PurchaseContext } from '@/session/membership';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import type { PageMessage } from './bridge';

/**
 * Keeps the member's screens as they are while a page sends a purchase or tells of it, until that
 * page is left. Returns what follows the messages, and what to call when the member goes back.
 */
export function usePurchase() {
  const client = useApolloClient();
  const note = use(PurchaseContext);
  /** Of the page that is loading. */
  const orderId = useRef<string>(undefined);
  /** The address of the page that has sent a purchase. */
  const sender = useRef<string>(undefined);

  const leave = () => note(leavePurchase);
  useEffect(() => () => note(leavePurchase), [note]);

  function follow({ type, data }: PageMessage, url: string) {
    if (type === 'sending') {
      sender.current = url;
      note({ isLeft: false });
    }
    if (type === 'userInfo') {
      orderId.current = filledTextOf(fieldsOf(data).orderId);
      note(orderId.current ? { orderId: orderId.current, isLeft: false } : undefined);
    }
    if (type !== 'ready') return;
    // Another page has taken the place of the one that sent or told of a purchase.
    if (!orderId.current && url !== sender.current) leave();
    orderId.current = undefined;
    void askForMember(client);
  }

  return { follow, leave };
}
