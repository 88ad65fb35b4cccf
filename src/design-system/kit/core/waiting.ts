import { t } from '@/shell/i18n';

/** What a picture or outline tells screen readers while it stands in for something on its way. */
export const waiting = () =>
  ({
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityState: { busy: true },
    // Without texts yet it stays nameless: this is no place to wait for them.
    accessibilityLabel: t('accessibility.control.loading', { ns: 'code_cross', defaultValue: '' }),
  }) as const;
