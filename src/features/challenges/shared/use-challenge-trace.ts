import { useLoadingTrace } from '@/components/hooks';
import { ChallengeTraces } from '../traces';

/** The page's own trace is started by whoever opens the page. */
export function useChallengeTrace(state: { trace: string; loading: boolean; called?: boolean }) {
  useLoadingTrace({ ...state, isRunning: state.trace === ChallengeTraces.CHALLENGE });
}
