/*
 * Shares the state of a running check-in among the components of the steps screen, and reads names
 * and codes from it. `stateOf` turns a record of the service into a `ScreenState`, which
 * `setScreenState` takes. The route's parameters fill in while there is no record.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { createContext, use } from 'react';
import type { RouteParams } from '@/navigation/routes';
import type { CheckInCodeFragment, CheckInWalkInFragment } from './documents.generated';

export const CHECK_IN_CONTEXT_STATES = {
  REQUEST: 'REQUEST',
  LOADING: 'LOADING',
  PENDING: 'PENDING',
  CONFIRMED: 'CONFIRMED',
} as const;

export type CheckInWalkIn = CheckInWalkInFragment;
export type IntegrationCode = CheckInCodeFragment;

export interface ScreenState {
  /** One of the above, or one that the service has had since. */
  state: string;
  /**
   * Absent until there is a record, as in the default state REQUEST.
   */
  checkInWalkIn?: CheckInWalkIn;
}

export interface CheckInContextValue {
  screenState: ScreenState;
  setScreenState(next: ScreenState): void;
  cancellationModalState: 'idle' | 'present' | 'dismiss';
  showCancellationModal(): void;
  hideCancellationModal(): void;
  attemptID?: string;
}

/**
 * Applies without a provider: the state stays REQUEST and the setters do nothing.
 */
export const CheckInContext = createContext<CheckInContextValue>({
  screenState: { state: CHECK_IN_CONTEXT_STATES.REQUEST },
  setScreenState: () => {},
  cancellationModalState: 'idle',
  showCancellationModal: () => {},
  hideCancellationModal: () => {},
});

export const useCheckIn = () => use(CheckInContext);

/**
 * `useRoute` gives the route of the surrounding screen, and the type is merely asserted. Use it
 * only below 'CheckInSteps'.
 */
export function useStepsParams() {
  return useRoute<RouteProp<RouteParams, 'CheckInSteps'>>().params;
}

/** The names on the ticket: from the check-in's record or, until there is one, from the route. */
export function useTicketNames() {
  const { checkInWalkIn } = useCheckIn().screenState;
  const { partner } = useStepsParams();
  // Each name falls back by itself, and only on null or undefined, so an empty name in the record
  // is kept.
  return {
    partnerName: checkInWalkIn?.partner?.name ?? partner?.name ?? '',
    productName: checkInWalkIn?.product?.name ?? partner?.product?.name ?? '',
  };
}

/**
 * Takes status and record from the same source, so that the two cannot disagree.
 */
export const stateOf = (checkInWalkIn: CheckInWalkIn): ScreenState => ({
  state: checkInWalkIn.transaction.status,
  checkInWalkIn,
});

/**
 * Gives undefined without a record, without a code, and for a code of another type.
 */
export function codeOf(record: CheckInWalkIn | undefined): IntegrationCode | undefined {
  const code = record?.integrationCodeV2;
  return code?.__typename === 'CheckInWalkInIntegrationCode' ? code : undefined;
}
