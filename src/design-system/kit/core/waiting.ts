import { useEffect } from 'react';
import { accessibility } from '@/platform/accessibility';
import { t } from '@/shell/i18n';

/** If the texts are not loaded yet, it is empty: a placeholder must not wait for them. */
const waitingWords = () =>
  t('accessibility.control.loading', { ns: 'code_cross', defaultValue: '' });

/** Accessibility properties of a placeholder: it is busy, and its name says that something loads. */
export const waiting = () =>
  ({
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityState: { busy: true },
    accessibilityLabel: waitingWords(),
  }) as const;

/** An answer that comes sooner speaks for itself, and "Loading" would be said after it. */
const SLOW_MS = 1000;

/** Tells those who see no spinner that their press is still being worked on. */
export function useSaidWaiting(isWaiting = true): void {
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => accessibility.announce(waitingWords()), SLOW_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
}
