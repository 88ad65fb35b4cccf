import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { copyFor, handleUnknownError, translateFeedback } from '@/components/feedback';
import { stopTraceOn } from '@/components/hooks';
import { useTranslation } from '@/shell/i18n';

/** The failure screen and the one that failed under it. */
const POP_TO_ROOT_LEVEL = 2;

type Failure = 'onError' | 'badgesListFail' | 'badgeDetailsFail';

/** Ends the trace with the failure and says so, once. Both ways out lead to where the member was. */
export function useFailureScreen(
  trace: string,
  failure: Failure | undefined,
  error: unknown,
): void {
  const { t } = useTranslation('code_cross');
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isShown = useRef(false);

  const show = useEffectEvent((cause: Failure) => {
    const navigateToRoot = () => navigation.dispatch(StackActions.pop(POP_TO_ROOT_LEVEL));
    const copy = copyFor(error);
    stopTraceOn(trace, cause);
    navigation.navigate(
      'Feedback',
      translateFeedback(
        t,
        handleUnknownError({ ...copy, onButtonPress: navigateToRoot, onClose: navigateToRoot }),
      ),
    );
  });

  useEffect(() => {
    // Over a screen that was opened meanwhile, the way out would close that one instead.
    if (!failure || !isFocused || isShown.current) return;
    isShown.current = true;
    show(failure);
  }, [failure, isFocused]);
}
