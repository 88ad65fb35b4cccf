/*
 * Asks the service for this month's check-ins and decides whether the first or the second is to be
 * celebrated. The stored dates are read before the query, to skip it when nothing is left to
 * celebrate, and again in verifyWhatsNext, because they may have changed since.
 * storeLastCheckInsDates writes back the check-ins that the query found.
 */
import { isSameMonth } from 'date-fns/isSameMonth';
import { useEffect, useEffectEvent, useState } from 'react';
import { errorReports } from '@/platform/error-reports';
import { useAsk } from '@/session/graphql';
import { useConfig } from '@/store';
import {
  getStoredCheckInDates,
  isDateInCurrentMonth,
  storeCheckInDates,
} from '../celebrated-dates';
import { WhatsNextValidationDocument } from '../documents.generated';

const WhatsNextExperiment = {
  SECOND_CHECKIN: 'second_checkin',
  BASELINE: 'baseline',
} as const;

const WhatsNextExperimentEventRecommendation = {
  SECOND_CHECKIN: 'second_checkin',
  FIRST_CHECKIN: 'first_checkin',
} as const;

/**
 * If the first stored date is in this month and the second isn't, the result is true only in the
 * variant that celebrates the second.
 */
function isStillPossible(celebratesSecond: boolean): boolean {
  const [first, second] = getStoredCheckInDates() ?? [];
  return !isDateInCurrentMonth(first) || (celebratesSecond && !isDateInCurrentMonth(second));
}

function typeToCelebrate(checkIns: readonly string[], celebratesSecond: boolean) {
  const [first] = checkIns;
  if (!first || checkIns.length > 2) return undefined;
  // Two check-ins never give 'first', even if the first one was not celebrated.
  if (checkIns.length === 2) return celebratesSecond ? 'second' : undefined;
  const stored = getStoredCheckInDates()?.[0];
  // With a single check-in on 12 May, a stored 3 May gives undefined, but a stored 28 April gives
  // 'first'. The year counts as well as the month.
  return stored && isSameMonth(stored, first) ? undefined : 'first';
}

/**
 * Whether to celebrate the member's first check-in of the month, or in one variant the second. What a
 * check has just found is in the cache.
 */
export function useWhatsNext(fetchPolicy: 'network-only' | 'cache-first' = 'network-only') {
  const ask = useAsk();
  const isOn = Boolean(useConfig('stickinessExperiments').whatsNext);
  const celebratesSecond = useConfig('whatsNextExperiment') === WhatsNextExperiment.SECOND_CHECKIN;
  const [checkIns, setCheckIns] = useState<readonly string[]>([]);
  const [checkInType, setCheckInType] = useState<'first' | 'second'>();
  // Starts as true when the effect below is going to query, so that the first render doesn't look
  // like a finished check without a result.
  const [isValidating, setIsValidating] = useState(() => isOn && isStillPossible(celebratesSecond));
  const showWhatsNextModal = checkIns.length > 0;

  const validate = useEffectEvent(async () => {
    const { data, error } = await ask({
      query: WhatsNextValidationDocument,
      fetchPolicy,
    });
    // A failed query is reported and then handled like an answer without check-ins: the validation
    // ends and nothing is celebrated.
    if (error) errorReports.captureException(error);
    const answered = data?.whatsNextValidation?.checkInsInCurrentMonth ?? [];
    const type = typeToCelebrate(answered, celebratesSecond);
    setIsValidating(false);
    if (!type) return;
    setCheckInType(type);
    setCheckIns(answered);
  });
  useEffect(() => {
    if (isOn && isStillPossible(celebratesSecond)) validate();
    else setIsValidating(false);
  }, [isOn, celebratesSecond]);

  const { FIRST_CHECKIN, SECOND_CHECKIN } = WhatsNextExperimentEventRecommendation;
  return {
    showWhatsNextModal,
    isValidating,
    checkInType,
    setCheckInType,
    eventRecommendationByCheckinType: checkInType === 'second' ? SECOND_CHECKIN : FIRST_CHECKIN,
    verifyWhatsNext: () => ({
      shouldNavigateToWhatsNext: isOn && showWhatsNextModal && isStillPossible(celebratesSecond),
    }),
    // If the query found nothing, force stores today's date instead; without force nothing is
    // written.
    storeLastCheckInsDates(force?: boolean) {
      if (showWhatsNextModal) storeCheckInDates(checkIns);
      else if (force) storeCheckInDates([new Date()]);
    },
  };
}
