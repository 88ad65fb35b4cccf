/*
 * Finds the check-in of the current month that is due for a celebration, and holds its index and
 * the dates for the screen. Local checks run first, then the server's dates are compared with the
 * stored ones, and the settings entry at that index decides whether there is a prompt. Pushes skip
 * this comparison and start at index 0.
 */
import { useState } from 'react';
import { errorReports } from '@/platform/error-reports';
import { useAsk } from '@/session/graphql';
import { whatsNextType } from '@/shell/constants';
import { useConfig } from '@/store';
import {
  findFirstDifferentMonthIndex,
  getStoredCheckInDates,
  isDateInCurrentMonth,
  storeCheckInDates,
  wasPassedOver,
} from '../celebrated-dates';
import { WhatsNextValidationV2Document } from '../documents.generated';

const listOf = (value: unknown): readonly unknown[] | undefined =>
  Array.isArray(value) ? value : undefined;

/**
 * Saves a request when nothing can be due. With 3 entries and 3 stored dates from this month it is
 * false; with 2 stored dates, or one from an earlier month, it is true.
 */
function isStillPossible(celebrated: number): boolean {
  const stored = getStoredCheckInDates() ?? [];
  return celebrated > stored.length || !stored.every(isDateInCurrentMonth);
}

/**
 * A push leaves the stored dates alone, so it doesn't use up a celebration.
 */
function storeLastCheckInsDates(entryType: string, checkIns?: readonly string[]): void {
  if (entryType !== whatsNextType.PUSH && checkIns) storeCheckInDates(checkIns);
}

/** Which check-in of the month to celebrate next. The settings have an entry for each. */
export function useWhatsNextV2() {
  const ask = useAsk();
  const forCheckIns = listOf(
    useConfig('whatsNextEntityRecommendationsForCheckIns').recommendations,
  );
  const forPushes = listOf(
    useConfig('whatsNextEntityRecommendationsForPushNotifications').recommendations,
  );
  const [showWhatsNextModal, setDue] = useState(false);
  const [checkInsState, setCheckIns] = useState<readonly string[]>([]);
  const [checkInIndexToShow, setCheckInIndexToShow] = useState<number>();

  async function findDue(entries: readonly unknown[]): Promise<boolean> {
    const { data, error } = await ask({
      query: WhatsNextValidationV2Document,
      variables: { amountOfCheckInsToReturn: entries.length },
      fetchPolicy: 'network-only',
    });
    if (error) errorReports.captureException(error);
    const answered = data?.whatsNextValidationV2?.checkInsInCurrentMonth;
    // No check-ins, or more than there are entries, means that nothing is due.
    if (!answered?.length || answered.length > entries.length) return false;
    if (wasPassedOver(answered)) return false;
    // If 3 January is stored and 3 and 9 January are answered, the place is 1.
    const place = findFirstDifferentMonthIndex(getStoredCheckInDates(), answered);
    // Null has to be ruled out here, because `typeof null` is 'object' and would pass for a prompt
    // below.
    if (place === -1 || entries[place] === null) return false;

    const hasPrompt = typeof entries[place] === 'object';
    setDue(hasPrompt);
    // The same dates keep the same list, because a new list starts the check of the prompts again.
    setCheckIns((known) => (known.join() === answered.join() ? known : answered));
    // An entry without a prompt has its dates stored at once, so that check-in counts as done and
    // the next one can come up.
    if (hasPrompt) setCheckInIndexToShow(place);
    else storeLastCheckInsDates(whatsNextType.STIMULUS, answered);
    return hasPrompt;
  }

  /** The first call only changes the state. That starts another check, whose call returns true. */
  async function verifyIfShouldGoToWhatsNextV2() {
    const isDue =
      forCheckIns !== undefined &&
      forCheckIns.length > 0 &&
      isStillPossible(forCheckIns.length) &&
      (await findDue(forCheckIns));
    return { isDue, shouldNavigateToWhatsNextV2: isDue && showWhatsNextModal };
  }

  function pushNotificationVerifyIfShouldGoToWhatsNextV2() {
    // Only an empty list says no; a setting without a list still navigates.
    const shouldNavigateToWhatsNextV2 = forPushes?.length !== 0;
    if (shouldNavigateToWhatsNextV2) setCheckInIndexToShow(0);
    return { shouldNavigateToWhatsNextV2 };
  }

  return {
    verifyIfShouldGoToWhatsNextV2,
    pushNotificationVerifyIfShouldGoToWhatsNextV2,
    showWhatsNextModal,
    checkInIndexToShow,
    setCheckInIndexToShow,
    checkInsState,
    whatsNextEntityRecommendationsForCheckIns: forCheckIns,
    whatsNextEntityRecommendationsForCheckInsForPushNotification: forPushes,
    storeLastCheckInsDates,
  };
}
