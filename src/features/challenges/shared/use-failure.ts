import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { copyFor, handleUnknownError, translateFeedback } from '@/components/feedback';
import { stopTraceOn, useWhen } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

interface Failure {
  /** How many screens its button and its close control take away, its own included. */
  pop: number;
  /** It takes the place of the failed screen. */
  replaces?: boolean;
  error?: unknown;
  /** Keys in place of the generic ones. */
  texts?: { title: string; description: string; buttonLabel: string };
  traces?: readonly string[];
}

/** Whatever went wrong with a challenge ends on the feedback screen. */
export function useShowFailure() {
  const navigation = useNavigation();
  const { t } = useTranslation(['challenge', 'code_cross'], { nsMode: 'fallback' });

  return ({ pop, replaces, error, texts = copyFor(error), traces = [] }: Failure) => {
    for (const trace of traces) stopTraceOn(trace, 'onError');
    // The member may have left while the request ran; then there is less of ours to take away.
    const count = navigation.isFocused() ? pop : 1;
    const leave = () => navigation.dispatch(StackActions.pop(count));
    const content = handleUnknownError({ ...texts, onButtonPress: leave, onClose: leave });
    const params = translateFeedback(t, content);
    if (replaces) navigation.dispatch(StackActions.replace('Feedback', params));
    else navigation.navigate('Feedback', params);
  };
}

/** For a screen without its data. A covered one waits with the news until it is in front again. */
export function useWhenFailed(hasFailed: boolean, onFailure: () => void) {
  const isFocused = useIsFocused();
  useWhen(hasFailed && isFocused, onFailure);
}

/** What a mutation answered; nothing when it failed. */
export const dataOf = <Data>(request: Promise<{ data?: Data }>) =>
  request.then(
    ({ data }) => data,
    () => undefined,
  );
