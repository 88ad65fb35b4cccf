/*
 * Holds the names that the recommendation's events share and passes a query's loading state to one
 * named trace.
 */
import { useLoadingTrace } from '@/components/hooks';

export const SCREEN = 'whats_next_recommendation';
const TRACE = 'whats_next_recommendation';

export const STICKINESS = {
  journey: 'stickiness',
  step: 'sign_in',
  feature: 'ready_to_try',
  screen: SCREEN,
  label: SCREEN,
};

export function useWhatsNextTrace(state: { loading: boolean; called: boolean }) {
  useLoadingTrace({ trace: TRACE, ...state });
}
