/*
 * Decides whether a booked check-in may go on with the location reading it got. A reading without
 * an error passes at once. A refused one leads to a permission request, and other errors are
 * recorded, tracked and shown through `useFeedback`. `trackData` names the breadcrumb for a
 * refusal, while its `origin` goes along with both kinds of error.
 */
import { errorReports } from '@/platform/error-reports';
import { refusesInSilence } from '@/platform/permissions';
import { LocationPermissionService } from '@/session/permissions';
import { trackEvent } from '@/shell/reporting';
import { CHECK_IN_VALIDATION, isLocationRefused, type LocationReading } from '../core/location';
import { type FeedbackParams, useFeedback } from '../core/use-feedback';

interface Options {
  feedbackParams: FeedbackParams;
  /** For the breadcrumb when the permission is refused. */
  trackData: { category: string; message: string; origin: string };
}

export function useCheckInBookingLocationValidation({ feedbackParams, trackData }: Options) {
  const { handleErrorGetLocation } = useFeedback(feedbackParams);
  const { category, message, origin } = trackData;

  async function isLocationValidated({ error }: Pick<LocationReading, 'error'>) {
    if (!error) return true;
    if (isLocationRefused(error)) {
      errorReports.addBreadcrumb({ category, message, data: { error, origin } });
      const isAllowed = await LocationPermissionService.requestAuthorization(CHECK_IN_VALIDATION);
      if (!isAllowed && refusesInSilence) handleErrorGetLocation();
      // False even when access has just been granted: the reading at hand still has no position,
      // so the caller needs a new one.
      return false;
    }
    errorReports.addBreadcrumb({
      category: 'checkin-booking-geolocation-validation-error',
      message: 'isLocationValidated error',
      data: { error, origin },
    });
    trackEvent('checkin_booking_position_error', {
      code: error.code,
      type: error.type,
      message: error.message,
      origin,
    });
    handleErrorGetLocation({ error });
    return false;
  }

  return { isLocationValidated };
}
