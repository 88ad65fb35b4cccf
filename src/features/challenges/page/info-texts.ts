/*
 * Turns raw challenge values into translation keys, parameters and icons, without rendering or
 * translating them. The info block calls these functions for its status tag, its promoter line and
 * its list of facts, and undefined stands for "show nothing" where a text doesn't apply.
 */
import type { InfoLine } from '../shared/pieces';
import {
  ChallengeStatusValues,
  ChallengeTypeValues,
  PromotedBy,
  toTranslationObject,
} from '../vocabulary';
import type { InfoOptionsFragmentFragment } from './documents.generated';

type InfoData = InfoOptionsFragmentFragment['sectionData'];

const STATUS_TAGS = new Map<string, { label: string; variant: string }>([
  [ChallengeStatusValues.AVAILABLE, { label: 'available', variant: 'informative' }],
  [ChallengeStatusValues.ENDED, { label: 'ended', variant: 'neutral' }],
  [ChallengeStatusValues.PENDING_APPROVAL, { label: 'pending_approval', variant: 'attention' }],
  [ChallengeStatusValues.COMING_SOON, { label: 'coming_soon', variant: 'informative' }],
  [ChallengeStatusValues.PARTICIPATING, { label: 'participating', variant: 'success' }],
]);

/**
 * A status without an entry in the map gets the "available" label but no variant, so the caller
 * has to cope with an undefined variant.
 */
export function getStatusByValue(value: string) {
  const tag = STATUS_TAGS.get(value);
  return { label: `challenge_page.status.${tag?.label ?? 'available'}`, variant: tag?.variant };
}

/** The text that tells who promotes the challenge. A partner's name becomes a link. */
export function getPromotedByTranslation(promotedBy: string, name: string | null) {
  const by = (key: string) => toTranslationObject(`challenge_page.owned_by.${key}`, { name });
  if (promotedBy === PromotedBy.COMPANIES) return by('your_company');
  if (promotedBy === PromotedBy.KESTOVA) return by('kestova');
  // Undefined for a named partner keeps this text from appearing next to the link that Info draws
  // in that case.
  if (promotedBy === PromotedBy.PARTNERS) return name ? undefined : by('partner.fallback');
  if (promotedBy === PromotedBy.TEAMS) return by(name === null ? 'user.fallback' : 'user.name');
  return undefined;
}

const option = (key: string, params?: Record<string, unknown>) =>
  toTranslationObject(`challenge_page.options.${key}`, params);

/**
 * Days take precedence over hours: 3 days and 5 hours gives the "days" text with 3, and the hours
 * are dropped. With 0 or null days the hours decide, and 1 of either unit has its own text without
 * a number. When both are 0 or null there is no text.
 */
export function getTimeLeftTranslation({
  daysLeft,
  hoursLeft,
}: {
  daysLeft: number | null;
  hoursLeft: number | null;
}) {
  if (daysLeft)
    return daysLeft > 1
      ? option('time_left.days', { days_left: daysLeft })
      : option('time_left.one_day');
  if (!hoursLeft) return undefined;
  return hoursLeft > 1
    ? option('time_left.hours', { hours_left: hoursLeft })
    : option('time_left.one_hour');
}

export function formatChallengeInfo(
  { date, timeLeft, participants, goal }: InfoData,
  type: string,
  metric: string,
): InfoLine[] {
  const left = timeLeft && getTimeLeftTranslation(timeLeft);
  // The array order is the display order. Absent parts come out as null or undefined, and flatMap
  // replaces them with an empty array, which removes them: a date and participants, with no goal
  // and 0 days and hours left, give two lines.
  return [
    date && {
      icon: date.icon,
      label: option('date', { startDate: date.startDate, endDate: date.endDate }),
    },
    left && { icon: timeLeft.icon, label: left },
    participants && {
      icon: participants.icon,
      label: option('participants', { total: participants.value }),
    },
    goal && {
      icon: goal.icon,
      label: option(type === ChallengeTypeValues.SOLO ? 'your_goal' : 'goal', {
        goal: goal.value,
        metric: toTranslationObject(`challenge_page.metrics.${metric}`),
      }),
    },
  ].flatMap((line) => line ?? []);
}
