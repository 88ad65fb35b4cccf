import { useLoadingTrace } from '@/components/hooks';
import { ChallengeTraces } from '../traces';

/**
 * Measures the loading of a part of the challenge page. The page's own trace is started where it is
 * opened from.
 */
export function useChallengeTrace(state: { trace: string; loading: boolean; called?: boolean }) {
  useLoadingTrace({ ...state, isRunning: state.trace === ChallengeTraces.CHALLENGE });
}
