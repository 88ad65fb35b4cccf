import {
  copyFor,
  handleUnknownError,
  translateFeedback,
  useFailureScreen,
} from '@/components/feedback';
import { stopTraceOn } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

interface Failure {
  /** Both buttons of the failure also close the screen that failed. */
  leaves?: boolean;
  /** What the request failed with. Undefined if it was answered by a refusal. */
  error: unknown;
  /** Translation keys to use instead of the general texts. */
  texts?: { title: string; description: string; buttonLabel: string };
  traces?: readonly string[];
}

/** Texts for a failed request of a challenge. Both buttons do the same. */
export function useFailureContent() {
  const { t } = useTranslation(['challenge', 'code_cross'], { nsMode: 'fallback' });

  return ({ error, texts = copyFor(error) }: Pick<Failure, 'error' | 'texts'>, go: () => void) =>
    translateFeedback(t, handleUnknownError({ ...texts, onButtonPress: go, onClose: go }));
}

/** Shows the feedback screen for a failed request of a challenge. */
export function useShowFailure() {
  const showFailure = useFailureScreen();
  const contentOf = useFailureContent();

  return ({ leaves, traces = [], ...failure }: Failure) => {
    for (const trace of traces) stopTraceOn(trace, 'onError');
    showFailure(
      (ways) => contentOf(failure, () => (leaves ? ways.leave() : ways.close())),
      leaves ? {} : { error: failure.error },
    );
  };
}
