import { createContext } from 'react';

/** What a page of the service has sent or told of a purchase. */
export interface Purchase {
  /** Undefined while nobody has told what came of it. */
  orderId?: string;
  /** While the member is on the page, all screens stay as they are. */
  isLeft: boolean;
}

export const PurchaseContext = createContext<(purchase: Purchase) => void>(() => {});
