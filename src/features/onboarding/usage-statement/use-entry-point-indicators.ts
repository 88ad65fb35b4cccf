/*
 * Tracks by id whether something new has been seen, in the store for the running app and in
 * storage for later runs. Stored acknowledgements are copied into the store after mounting;
 * acknowledging writes to both, unless storing is turned off. The caller decides about
 * eligibility, and an acknowledgement overrules it.
 */
import { useEffect } from 'react';
import { StorageKeysDictionary } from '@/shell/constants';
import { getRecord, set } from '@/shell/storage';
import {
  acknowledgeIndicator,
  hydrateAcknowledged,
  selectIndicatorAcknowledged,
  selectShouldShowIndicator,
  setIndicatorVisible,
  useAppDispatch,
  useAppSelector,
} from '@/store';

const { ENTRY_POINT_INDICATORS_ACK } = StorageKeysDictionary;

/**
 * Only a stored true counts: { a: true, b: 'yes' } becomes { a: true, b: false }. Without a record
 * the result is empty.
 */
function readAcknowledged(): Record<string, boolean> {
  const stored = Object.entries(getRecord(ENTRY_POINT_INDICATORS_ACK) ?? {});
  return Object.fromEntries(stored.map(([id, value]) => [id, value === true]));
}

interface IndicatorOptions {
  id: string;
  /** Reads acknowledgements of earlier runs of the app. */
  autoHydrate?: boolean;
  /** Stores an acknowledgement for later runs. */
  persistAck?: boolean;
}

/** The red dot on something new, which disappears when the member has seen it. */
export function useEntryPointIndicators({
  id,
  autoHydrate = true,
  persistAck = true,
}: IndicatorOptions) {
  const dispatch = useAppDispatch();
  const isAcknowledged = useAppSelector(selectIndicatorAcknowledged(id));
  const showIndicator = useAppSelector(selectShouldShowIndicator(id));
  // Storage is read here too, so an earlier acknowledgement counts in the first render, before the
  // effect has filled the store.
  const hasAcknowledged = isAcknowledged || readAcknowledged()[id] === true;

  useEffect(() => {
    if (autoHydrate) dispatch(hydrateAcknowledged(readAcknowledged()));
  }, [autoHydrate, dispatch]);

  return {
    id,
    hasAcknowledged,
    showIndicator,
    setEligible(eligible: boolean) {
      dispatch(setIndicatorVisible({ id, value: eligible && !hasAcknowledged }));
    },
    acknowledge() {
      dispatch(acknowledgeIndicator(id));
      // The record is read again and spread, so the acknowledgements of other ids survive the
      // write.
      if (persistAck) set(ENTRY_POINT_INDICATORS_ACK, { ...readAcknowledged(), [id]: true });
    },
    tracking: {
      red_dot_feature: id,
      red_dot_displayed: showIndicator,
      red_dot_acknowledged: hasAcknowledged,
    },
  };
}
