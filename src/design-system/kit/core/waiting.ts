import { t } from '@/shell/i18n';

/**
 * Accessibility properties of a placeholder: it is busy, and its name says that something loads.
 */
export const waiting = () =>
  ({
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityState: { busy: true },
    // If the texts are not loaded yet, it has no name: a placeholder must not wait for them.
    accessibilityLabel: t('accessibility.control.loading', { ns: 'code_cross', defaultValue: '' }),
  }) as const;
