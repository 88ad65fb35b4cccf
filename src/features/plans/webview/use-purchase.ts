import { useApolloClient } from '@apollo/client/react';
import { use, useEffect, useRef } from 'react';
import { askForMember, type Purchase, PurchaseContext } from '@/session/membership';
import { fieldsOf, filledTextOf } from '@/shell/helpers';
import type { PageMessage } from './bridge';

/**
 * Keeps the member's screens as they are while a page sends a purchase or tells of it, until that
 * page is left. Returns what follows the messages.
 */
export function usePurchase() {
  const client = useApolloClient();
  const note = use(PurchaseContext);
  const purchase = useRef<Purchase>(undefined);
  const isTold = useRef(false);

  useEffect(
    () => () => {
      if (purchase.current) note({ ...purchase.current, isLeft: true });
    },
    [note],
  );

  function follow(next: Purchase) {
    purchase.current = next.isLeft ? undefined : next;
    note(next);
  }

  return ({ type, data }: PageMessage) => {
    if (type === 'sending') follow({ isLeft: false });
    const orderId = type === 'userInfo' && filledTextOf(fieldsOf(data).orderId);
    if (orderId) {
      isTold.current = true;
      follow({ orderId, isLeft: false });
    }
    if (type !== 'ready') return;
    // Another page has taken the place of the one that told of the purchase.
    if (purchase.current && !isTold.current) follow({ ...purchase.current, isLeft: true });
    isTold.current = false;
    void askForMember(client);
  };
}
