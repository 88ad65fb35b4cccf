import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import type { INDIVIDUAL_CHALLENGES_DEFAULTS } from '@/shell/constants';
import { gymToday } from '@/shell/dates';
import { ChallengeTypeValues } from '../vocabulary';

export const MAX_DAILY_GOAL = 100_000;
export const MAX_GROUP_GOAL = 1_000_000_000;
export const MAX_DAYS_AHEAD = 30;

export const goalTypes = {
  solo: 'SOLO_WITH_GOAL',
  group_with_goal: 'GROUP_WITH_GOAL',
  group_no_goal: 'GROUP_NO_GOAL',
} as const;

export const StepName = {
  TYPE_SELECTION: 'challenge_type_selection',
  DURATION: 'challenge_duration',
  GOAL: 'challenge_goal',
  PRIVACY: 'challenge_privacy',
  DETAILS: 'challenge_details',
  CONFIRMATION: 'challenge_confirmation',
} as const;

export type Settings = typeof INDIVIDUAL_CHALLENGES_DEFAULTS;

/** The days of a preset, or "custom" if the member chooses the end. */
export type Duration = number | 'custom';

export interface ChallengeForm {
  duration: Duration;
  startDate: Date;
  /** The last day, included. */
  endDate: Date;
  title?: string;
  description?: string;
  isPrivate: boolean;
  type?: string;
  /**
   * The text of the field as a number, NaN while it is empty: points a day for each member, or a
   * total for the group.
   */
  dailyGoal: number;
}

export interface StepProps {
  formData: ChallengeForm;
  change: (fields: Partial<ChallengeForm>) => void;
  settings: Settings;
}

/** The service counts a challenge's days at the gym. The pickers have each as the phone's midnight. */
export const startOfToday = () => parseISO(gymToday());

/** Changes fields of the form. With a preset duration the end moves with the start. */
export function withChanges(form: ChallengeForm, fields: Partial<ChallengeForm>): ChallengeForm {
  const next = { ...form, ...fields };
  if (next.duration === 'custom') return next;
  return { ...next, endDate: addDays(next.startDate, next.duration - 1) };
}

export function initialForm(settings: Settings, today = startOfToday()): ChallengeForm {
  const startDate = addDays(today, settings.default_start_date_offset);
  const duration = settings.durations[settings.recommended_duration_index] ?? 'custom';
  return withChanges(
    { duration, startDate, endDate: startDate, isPrivate: false, dailyGoal: 0 },
    {},
  );
}

/** Counts days of the calendar, because a day on which the clocks change doesn't have 24 hours. */
export const getChallengeDurationValue = ({ startDate, endDate }: ChallengeForm) =>
  differenceInCalendarDays(endDate, startDate) + 1;

export const isSolo = ({ type }: ChallengeForm) => type === goalTypes.solo;
export const hasGoal = (form: ChallengeForm) =>
  isSolo(form) || form.type === goalTypes.group_with_goal;
export const goalLimit = (form: ChallengeForm) => (isSolo(form) ? MAX_DAILY_GOAL : MAX_GROUP_GOAL);

/** The goal that is sent: computed from what the field shows, so that the two can't differ. */
export function goalOf(form: ChallengeForm): number {
  if (!hasGoal(form)) return 0;
  return (form.dailyGoal || 0) * (isSolo(form) ? getChallengeDurationValue(form) : 1);
}

export function periodFault(form: ChallengeForm, maximumDays: number, today = startOfToday()) {
  const daysAhead = differenceInCalendarDays(form.startDate, today);
  if (daysAhead < 0 || daysAhead > MAX_DAYS_AHEAD) return 'start_out_of_range';
  if (form.duration === 'custom' && form.endDate <= form.startDate) return 'end_before_start';
  return getChallengeDurationValue(form) > maximumDays ? 'too_long' : undefined;
}

export function isValidStep(step: string, form: ChallengeForm, settings: Settings): boolean {
  if (step === StepName.DURATION) return !periodFault(form, settings.maximum_custom_duration);
  if (step === StepName.GOAL) return form.dailyGoal > 0 && form.dailyGoal <= goalLimit(form);
  if (step === StepName.DETAILS) return Boolean(form.title?.trim() && form.description?.trim());
  return step === StepName.PRIVACY || step === StepName.CONFIRMATION;
}

export function toInput(form: ChallengeForm, settings: Settings) {
  return {
    startDate: format(form.startDate, 'yyyy-MM-dd'),
    endDate: format(form.endDate, 'yyyy-MM-dd'),
    title: form.title?.trim() ?? '',
    description: form.description?.trim() ?? '',
    metricId: settings.default_metric_id,
    themeId: settings.default_theme_id,
    isPrivate: form.isPrivate,
    type: isSolo(form) ? ChallengeTypeValues.SOLO : ChallengeTypeValues.GROUP,
    goal: goalOf(form),
    checkinMultiplier: settings.multipliers.check_ins,
    stepMultiplier: settings.multipliers.steps,
  };
}
