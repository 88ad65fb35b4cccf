import { useState } from 'react';
import { useFailedScreen } from '@/components/feedback';
import { hasConnection, networkError } from '@/session/network';
import { useTranslation } from '@/shell/i18n';

interface Failure {
  tryAgain: () => void;
  /** Undefined until the device has told. */
  isOffline?: boolean;
}

/**
 * Tells that a page can't be shown, and tries again by itself after a lost connection. `showBefore`
 * leads to the page before, if there is one.
 */
export function usePageFailure(showBefore?: () => void) {
  const { t } = useTranslation('code_cross');
  const [failure, setFailure] = useState<Failure>();
  const isOffline = failure?.isOffline;
  const kind = isOffline ? 'network_error' : 'generic_error';

  async function fail(tryAgain: () => void) {
    const latest = { tryAgain };
    // A web view may report one failure more than once.
    setFailure((known) => known ?? latest);
    const isConnected = await hasConnection();
    setFailure((known) => (known === latest ? { tryAgain, isOffline: !isConnected } : known));
  }

  function tryAgain() {
    setFailure(undefined);
    failure?.tryAgain();
  }

  const goBack =
    showBefore &&
    (() => {
      setFailure(undefined);
      showBefore();
    });

  useFailedScreen(
    isOffline !== undefined,
    { error: isOffline ? networkError() : undefined, refetch: tryAgain, refresh: tryAgain, goBack },
    () => ({
      title: t(`feedback.${kind}.title`),
      description: t(`feedback.${kind}.message`),
      buttonLabel: t('feedback.generic_error.try_again'),
    }),
  );

  return { hasFailed: Boolean(failure), goBack, fail, forget: () => setFailure(undefined) };
}
