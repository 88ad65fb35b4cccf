import { useApolloClient } from '@apollo/client/react';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { useOnForeground, useWhen, useWhileOffline } from '@/components/hooks';
import { MirelNavigationContext } from '@/components/stack';
import { noteNewsForAll } from '@/session/graphql';
import {
  type AccountStatus,
  askForMember,
  type LastPurchase,
  useLatestStatus,
} from '@/session/membership';
import { useUser } from '@/session/user-provider';
import { startPolling } from '@/shell/helpers';
import type { InitialRoute } from '../routes';

const AFTER_PURCHASE: InitialRoute = { screen: 'Explore', params: { origin: 'PurchaseDetails' } };

/** How often the app looks what came of a purchase whose page was left, in about a minute. */
const LOOKS = 5;

interface Shown<Kind> {
  status: AccountStatus;
  kindOf: (status: AccountStatus) => Kind;
  /** Whether the member is on a first screen, and not further inside. */
  isAtStart: boolean;
}

/**
 * Replaces the member's screens once they need others, whoever told it. Returns what pages that sell
 * plans call.
 */
export function useFittingScreens<Kind>({ status, kindOf, isAtStart }: Shown<Kind>) {
  const client = useApolloClient();
  const { remountStack } = use(MirelNavigationContext);
  const latest = useLatestStatus(status);
  const [isUnsure, setUnsure] = useState(!status.isCurrent);
  const order = useUser().user?.orders?.[0];
  const [firstOrder] = useState(order);
  const [knownPlan, setKnownPlan] = useState(order?.planId);
  const [purchase, notePurchase] = useState<LastPurchase>();

  const look = useEffectEvent(async () => setUnsure(!(await askForMember(client))));
  useOnForeground(() => look(), !isUnsure);
  useWhileOffline(isUnsure, { refresh: () => look() });
  const isOpen = purchase?.isLeft && !purchase.orderId;
  useEffect(() => {
    if (!isOpen) return;
    return startPolling(1000, async ({ attempt }) => {
      await look();
      return attempt < LOOKS;
    });
  }, [isOpen]);

  // The answer that told of another plan knows little more of it than its name.
  useWhen(order?.planId !== knownPlan, () => {
    setKnownPlan(order?.planId);
    noteNewsForAll();
    return look();
  });

  const lastOrder = purchase?.orderId ?? order?.id;
  const hasBought = purchase?.isLeft && lastOrder && lastOrder !== firstOrder?.id;
  // The screens for a plan that has ended still work, so nobody is taken away from one.
  const needsOthers = kindOf(latest) !== kindOf(status) && (latest.hasPlan || isAtStart);
  const isHeld = purchase?.isLeft === false;
  useWhen(!isHeld && (hasBought || needsOthers), () =>
    remountStack({ using: purchase && (hasBought || latest.hasPlan) ? AFTER_PURCHASE : undefined }),
  );

  return notePurchase;
}
