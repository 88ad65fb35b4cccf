import { findProduct } from '../catalogue/partners';
import type { Subscription } from '../members/types';
import { planIncludes } from '../plans';
import type { Booking } from './types';

/** What can take classes from a plan. */
export type PlanTurns = Partial<
  Pick<Subscription, 'pause' | 'cancellation' | 'downgrade' | 'suspension'>
>;

function isIncluded({ productId }: Booking, { planId }: Pick<Subscription, 'planId'>): boolean {
  const product = findProduct(productId);
  return product !== undefined && planIncludes(planId, product.minimumPlanId);
}

/**
 * Whether the plan no longer covers a booked class at this time. The spot is given back when the
 * plan pauses, ends or becomes a smaller one. Under a suspension the member keeps it until the class
 * begins, because a payment brings the plan back.
 */
export function isLost(
  booking: Booking,
  { pause, cancellation, downgrade, suspension }: PlanTurns,
  at: number,
): boolean {
  const { startsAt } = booking;
  const comesBefore = (turn: number) => turn <= Math.min(at, startsAt);
  return Boolean(
    (pause && comesBefore(pause.from) && startsAt < pause.until) ||
      (cancellation && comesBefore(cancellation.at)) ||
      (downgrade && comesBefore(downgrade.at) && !isIncluded(booking, downgrade)) ||
      (suspension && comesBefore(suspension.at) && startsAt <= at),
  );
}
