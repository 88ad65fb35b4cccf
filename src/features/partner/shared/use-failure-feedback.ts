import { useNavigation } from '@react-navigation/native';
import { useOnFocus, useWhen } from '@/components/hooks';
import { type FailureHandlers, useFrontdoorCustomError } from './use-frontdoor-custom-error';

/**
 * Covers the screen with what went wrong. Whoever comes back from there wants another try, so
 * `retry` runs when the screen is in front again. While a request runs, `failure` must be empty.
 */
export function useFailureFeedback(
  failure: unknown,
  handlers: FailureHandlers,
  retry: () => unknown,
) {
  const navigation = useNavigation();
  const { getCustomError } = useFrontdoorCustomError('partner_page');
  const hasFailed = Boolean(failure);

  useWhen(hasFailed, () => {
    // A member who has gone on meanwhile is not called back.
    if (!navigation.isFocused()) return;
    navigation.navigate('Feedback', getCustomError({ error: failure, ...handlers }));
  });

  useOnFocus(() => {
    if (hasFailed) retry();
  });
}
