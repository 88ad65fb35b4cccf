import { createContext, type SetStateAction } from 'react';

/** What a page of the service has sent or told of a purchase. */
interface Purchase {
  /** Undefined while nobody has told what came of it. */
  orderId?: string;
  /** While the member is on the page, all screens stay as they are. */
  isLeft: boolean;
}

export type LastPurchase = Purchase | undefined;

export const leavePurchase = (purchase: LastPurchase): LastPurchase =>
  purchase && { ...purchase, isLeft: true };

export const PurchaseContext = createContext<(change: SetStateAction<LastPurchase>) => void>(
  () => {},
);
