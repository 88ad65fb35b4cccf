/*
 * Words the age of a review as today, yesterday, days, weeks or a month with its year.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInDays } from 'date-fns/differenceInDays';
import { toDate } from '@/shell/dates';
import { type Translate, useTranslation } from '@/shell/i18n';

export function formatReviewDate(written: Date, language: string, t: Translate, now = new Date()) {
  // Full days, not midnights: 30 days still give floor(30 / 7) = 4 weeks, and 31 give the month.
  const days = differenceInDays(now, written);
  if (days > 30) {
    const month = written.toLocaleDateString(language, { month: 'long', year: 'numeric' });
    return month.charAt(0).toUpperCase() + month.slice(1);
  }
  if (days >= 7) return t('review_date.in_weeks', { count: Math.floor(days / 7) });

  // Counts midnights, so 23:00 last night is yesterday after 11 hours. Dates in the future fall
  // under today.
  const nights = differenceInCalendarDays(now, written);
  if (nights <= 0) return t('review_date.today');
  return nights === 1 ? t('review_date.yesterday') : t('review_date.in_days', { count: days });
}

/**
 * Passes on an empty result of toDate, and the caller then shows no date.
 */
export function useFormatReviewDate(createdAt: string | null) {
  const { t, i18n } = useTranslation('partner_reviews');
  const written = toDate(createdAt);
  return written && formatReviewDate(written, i18n.language, t);
}
