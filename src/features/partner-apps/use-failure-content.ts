import { handleCustomError, translateFeedback } from '@/components/feedback';
import { useTranslation } from '@/shell/i18n';

interface WaysOn {
  /** Called by the button if trying again may help. */
  retry(): void;
  /** Called by the close button, and by the button after all other failures. */
  leave(): void;
}

/** Texts and handlers for a failure to load wellness apps. */
export function useFailureContent() {
  const { t } = useTranslation(['partner_apps', 'code_cross'], { nsMode: 'fallback' });

  return (error: unknown, { retry, leave }: WaysOn) => {
    const passing = { onButtonPress: () => retry(), onClose: () => leave() };
    const content = handleCustomError({
      error,
      customError: passing,
      networkError: passing,
      unknownError: { onButtonPress: leave, onClose: leave },
    });
    return translateFeedback(t, content);
  };
}
