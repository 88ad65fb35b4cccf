import { useEffect, useState } from 'react';
import { exists, loadNamespaces, t } from '@/shell/i18n';

export const ERROR_CAUSES = {
  NETWORK_ERROR: 'network',
  UNKNOWN_ERROR: 'unknown',
  TIMEOUT_ERROR: 'timeout',
} as const;

export type ErrorCause = (typeof ERROR_CAUSES)[keyof typeof ERROR_CAUSES];

interface Copy {
  title: string;
  description: string;
  buttonTitle: string;
}

const network: Copy = {
  title: 'feedback.network_error.title',
  description: 'feedback.network_error.message',
  buttonTitle: 'feedback.network_error.primary_action',
};

/** Keys of the shared texts. */
export const ERROR_COPIES: Readonly<Record<ErrorCause, Copy>> = {
  network,
  unknown: {
    title: 'feedback.generic_error.title',
    description: 'feedback.generic_error.message',
    buttonTitle: 'feedback.generic_error.try_again',
  },
  timeout: network,
};

const NAMESPACE = 'code_cross';

/** When not even the texts have loaded, a member still learns what to do. */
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

const areLoaded = () => exists(ERROR_COPIES.unknown.title, { ns: NAMESPACE });

/** An alert about a failure can't wait for its texts: if they are what failed, it would fail too. */
export function useErrorCopy(cause: ErrorCause): Copy {
  const [hasTexts, setHasTexts] = useState(areLoaded);
  useEffect(() => {
    loadNamespaces(NAMESPACE).then(
      () => setHasTexts(areLoaded()),
      () => {},
    );
  }, []);

  if (!hasTexts) return words[cause];
  const { title, description, buttonTitle } = ERROR_COPIES[cause];
  return {
    title: t(title, { ns: NAMESPACE }),
    description: t(description, { ns: NAMESPACE }),
    buttonTitle: t(buttonTitle, { ns: NAMESPACE }),
  };
}
