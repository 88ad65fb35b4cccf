import { handleCustomError, translateFeedback, type WaysOut } from '@/components/feedback';
import { useTranslation } from '@/shell/i18n';

/** What the screen "Feedback" takes when wellness apps, or a link to one, can't be had. */
export function useFailureContent() {
  const { t } = useTranslation(['partner_apps', 'code_cross'], { nsMode: 'fallback' });

  return (error: unknown, { controls }: WaysOut) =>
    translateFeedback(
      t,
      handleCustomError({
        error,
        customError: controls,
        networkError: controls,
        unknownError: controls,
      }),
    );
}
