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

  const leave = () => note(leavePurchase);
  useEffect(() => () => note(leavePurchase), [note]);

  function follow({ type, data }: PageMessage) {
    if (type === 'sending') note({ isLeft: false });
    if (type === 'userInfo') {
      orderId.current = filledTextOf(fieldsOf(data).orderId);
      note(orderId.current ? { orderId: orderId.current, isLeft: false } : undefined);
    }
    if (type !== 'ready') return;
    // The page in sight neither sends a purchase nor tells of one.
    if (!orderId.current) leave();
    orderId.current = undefined;
    void askForMember(client);
  }

  return { follow, leave };
}
