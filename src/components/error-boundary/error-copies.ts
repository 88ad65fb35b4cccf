/*
 * Sorts an error into one of three causes and gives the alert its texts for that cause. The hook
 * starts with built-in words if the shared texts are not there yet, asks for them after the first
 * render, and draws again once they can be found. If loading fails, the built-in words stay.
 */
import { useEffect, useState } from 'react';
import { COPIES } from '@/components/feedback';
import { isNetworkError, isTimeoutError } from '@/session/network';
import { exists, loadNamespaces, t } from '@/shell/i18n';

export const ERROR_CAUSES = {
  NETWORK_ERROR: 'network',
  UNKNOWN_ERROR: 'unknown',
  TIMEOUT_ERROR: 'timeout',
} as const;

export type ErrorCause = (typeof ERROR_CAUSES)[keyof typeof ERROR_CAUSES];

export function getErrorCause(error: unknown): ErrorCause {
  // The network check comes first, so an error that passes both checks counts as a network error.
  if (isNetworkError(error)) return ERROR_CAUSES.NETWORK_ERROR;
  return isTimeoutError(error) ? ERROR_CAUSES.TIMEOUT_ERROR : ERROR_CAUSES.UNKNOWN_ERROR;
}

interface Copy {
  title: string;
  description: string;
  buttonTitle: string;
}

function keysOf(cause: keyof typeof COPIES): Copy {
  const { buttonLabel, ...texts } = COPIES[cause];
  return { ...texts, buttonTitle: buttonLabel };
}

/** Keys of the shared texts. */
export const ERROR_COPIES: Readonly<Record<ErrorCause, Copy>> = {
  network: keysOf('network'),
  unknown: keysOf('unknown'),
  timeout: keysOf('network'),
};

const NAMESPACE = 'code_cross';

/** Built-in English words, for when the texts themselves could not be loaded. */
const words: Readonly<Record<ErrorCause, Copy>> = {
  network: {
    title: 'You’re offline',
    description: 'Check your connection and try again.',
    buttonTitle: 'Try again',
  },
  unknown: {
    title: 'Something went wrong',
    description: 'Try again in a moment.',
    buttonTitle: 'Try again',
  },
  timeout: {
    title: 'This is taking too long',
    description: 'Check your connection and try again.',
    buttonTitle: 'Try again',
  },
};

/**
 * A single key stands for the whole namespace here.
 */
const areLoaded = () => exists(ERROR_COPIES.unknown.title, { ns: NAMESPACE });

/**
 * The alert's texts, without waiting for them to load: if their file is what failed, the alert
 * would fail too.
 */
export function useErrorCopy(cause: ErrorCause): Copy & { backTitle: string } {
  // The function itself is passed, so texts that are already loaded show from the first render.
  const [hasTexts, setHasTexts] = useState(areLoaded);
  useEffect(() => {
    // The key is looked up again after loading. The empty second handler keeps a failed load from
    // becoming an unhandled rejection.
    loadNamespaces(NAMESPACE).then(
      () => setHasTexts(areLoaded()),
      () => {},
    );
  }, []);

  // A timeout has words of its own here, but shows the network texts once the shared ones are
  // loaded.
  if (!hasTexts) return { ...words[cause], backTitle: 'Back' };
  const { title, description, buttonTitle } = ERROR_COPIES[cause];
  return {
    title: t(title, { ns: NAMESPACE }),
    description: t(description, { ns: NAMESPACE }),
    buttonTitle: t(buttonTitle, { ns: NAMESPACE }),
    backTitle: t('accessibility.back_to_previous_screen_label.key', { ns: NAMESPACE }),
  };
}
