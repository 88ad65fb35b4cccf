import { handleCustomError, translateFeedback } from '@/components/feedback';
import { useTranslation } from '@/shell/i18n';

interface WaysOn {
  /** The button, after a failure that may pass. */
  retry(): void;
  /** The close control, and the button after any other failure. */
  leave(): void;
}

/** What every failure of the wellness apps says. */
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
