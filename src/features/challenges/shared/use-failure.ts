import { copyFor, translateFeedback, useFailureScreen } from '@/components/feedback';
import { stopTraceOn } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

interface Failure {
  /** What the request failed with. Undefined if it was answered by a refusal. */
  error: unknown;
  /** Translation keys to use instead of the general texts. */
  texts?: { title: string; description: string; buttonLabel: string };
}

/** Gives the texts for a failed request of a challenge. */
export function useFailureTexts() {
  const { t } = useTranslation(['challenge', 'code_cross'], { nsMode: 'fallback' });
  return ({ error, texts = copyFor(error) }: Failure) => translateFeedback(t, texts);
}

/** Shows that what the member has pressed failed. They can press it again where they were. */
export function useShowFailure() {
  const showFailure = useFailureScreen();
  const textsOf = useFailureTexts();

  return ({ error, traces = [] }: { error: unknown; traces?: readonly string[] }) => {
    for (const trace of traces) stopTraceOn(trace, 'onError');
    showFailure(() => textsOf({ error }), { error });
  };
}
