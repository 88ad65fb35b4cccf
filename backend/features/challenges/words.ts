/*
 * Holds the wording shared by the challenge resolvers: formats for figures and dates, names for
 * metrics and times, the status tags and the failure result.
 */
import type { GatewayContext } from '../../gateways/context';
import type { ChallengeStatus, Metric } from '../../world/challenges/types';
import { startOfDay } from '../../world/clock';
import { dateText, type TranslationText, textsOf } from '../base';

export const t = textsOf('challenge');

/** Returns a function, because creating a number format takes far longer than using it. */
export const figuresOf = ({ language }: GatewayContext) => new Intl.NumberFormat(language).format;

/**
 * The day is a calendar day without a time, so it is first turned into the moment it starts in the
 * world.
 */
export function shortDate(context: GatewayContext, day: string): string {
  return dateText(context, startOfDay(context.world, day), { month: 'short', day: 'numeric' });
}

/**
 * An amount of 1 gives `metrics.single.points`; 0 and 5 both give `metrics.points`.
 */
export function metricName(metric: Metric, amount: number): TranslationText {
  return t(`challenge_page.metrics.${amount === 1 ? 'single.' : ''}${metric}`);
}

/**
 * The record type makes the compiler demand an entry for each status. `key` is the spelling used
 * in text keys, which differs from the status for `comingSoon` and `pendingApproval`.
 */
export const STATUS_TAGS: Record<ChallengeStatus, { key: string; variant: string }> = {
  available: { key: 'available', variant: 'informative' },
  comingSoon: { key: 'coming_soon', variant: 'informative' },
  participating: { key: 'participating', variant: 'success' },
  pendingApproval: { key: 'pending_approval', variant: 'attention' },
  ended: { key: 'ended', variant: 'neutral' },
};

/** The key's ending and the values for a time such as "3 days" or "1 hour". */
export function timeUnit({
  days,
  hours,
}: {
  days: number;
  hours: number;
}): [string, Record<string, number>?] {
  // Hours matter only below one day: 1 day and 5 hours gives `one_day`. Zero hours gives
  // `one_hour`, so the last minutes never read as nothing.
  if (days > 0) return days > 1 ? ['days', { days_left: days }] : ['one_day'];
  return hours > 1 ? ['hours', { hours_left: hours }] : ['one_hour'];
}

/**
 * Turns `not-owner` into `NOT_OWNER`, the form clients compare with.
 */
export const fail = (reason: string) =>
  ({ __typename: 'ChallengeFail', exception: reason.toUpperCase().replaceAll('-', '_') }) as const;
