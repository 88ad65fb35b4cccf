import {
  copyFor,
  handleUnknownError,
  translateFeedback,
  useFailureScreen,
} from '@/components/feedback';
import { stopTraceOn } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

interface Failure {
  /** Both ways out lead back past the screen that failed. */
  leaves?: boolean;
  /** It takes the place of the failed screen. */
  replaces?: boolean;
  error?: unknown;
  /** Keys in place of the generic ones. */
  texts?: { title: string; description: string; buttonLabel: string };
  traces?: readonly string[];
}

/** Whatever went wrong with a challenge ends on the feedback screen. */
export function useShowFailure() {
  const showFailure = useFailureScreen();
  const { t } = useTranslation(['challenge', 'code_cross'], { nsMode: 'fallback' });

  return ({ leaves, replaces, error, texts = copyFor(error), traces = [] }: Failure) => {
    for (const trace of traces) stopTraceOn(trace, 'onError');
    showFailure(
      (ways) => {
        const go = () => (leaves ? ways.leave() : ways.close());
        const content = handleUnknownError({ ...texts, onButtonPress: go, onClose: go });
        return translateFeedback(t, content);
      },
      { replaces },
    );
  };
}
