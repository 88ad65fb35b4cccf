/*
 * Gives the two requirements screens their shared texts, breadcrumbs and way to open the form.
 * Calling it also announces the screen title.
 */
import { useAnnouncement } from '@/components/hooks';
import { openExternalUrl } from '@/components/links';
import type { RouteParams } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { useTranslation } from '@/shell/i18n';

/** The handlers of both screens about a partner's form. `category` is that of their breadcrumbs. */
export function useRequirementsSteps(
  category: string,
  { partner, returnScreen }: RouteParams['CheckInRequirements'],
) {
  const { t } = useTranslation('attendance');
  const screenTitle = t('acessibility.checkin_requirements.screen_title');
  const { id: partnerId, name: partnerName, formUrl } = partner;

  useAnnouncement(screenTitle);

  // `data` is spread last, so a key given there wins over the partner's id and name.
  function note(message: string, data?: Record<string, unknown>) {
    errorReports.addBreadcrumb({ category, message, data: { partnerId, partnerName, ...data } });
  }

  function openForm() {
    note('Opening registration form', { formUrl });
    // `shouldThrow` lets a failure reach the `catch`. The returned promise then resolves all the
    // same, and the feedback screen relies on this to leave afterwards.
    return openExternalUrl(formUrl, { shouldThrow: true }).catch((error) => {
      note('Error opening registration form', { formUrl, error });
      errorReports.captureException(error);
    });
  }

  // `prefix` selects the wording: for 'Explore' the title key becomes
  // `booking_requirements.title`, otherwise `checkin_requirements.title`.
  return {
    note,
    openForm,
    screenTitle,
    prefix: returnScreen === 'Explore' ? 'booking' : 'checkin',
    say: (key: string) => t(key, { partner_name: partnerName }),
  };
}
