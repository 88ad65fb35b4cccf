/*
 * Handles two refusals of a check-in that have a page of their own: a plan not available in peak
 * hours, and a required identity check. Each handler reports through its boolean result whether it
 * took the error, and on false the caller falls back to the general feedback.
 */
import { keycloak } from '@/session/identity';
import { fieldsOf } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { breadcrumbsOf, trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store/use-config';
import { CHECK_IN_ERROR_TYPE, type CheckInError } from '../core/server-records';

const note = breadcrumbsOf('check-in-button', 'info');

export function usePeakOffPeakNavigationFeedback() {
  const isEnabled = useConfig('enableCheckInWalkinPeakHoursFeedback');

  /** Returns whether it has handled the error. */
  function navigatePeakOffPeakNavigationFeedback(error: CheckInError): boolean {
    // With the config off, a peak-hours refusal is left to the caller like any other error.
    if (!isEnabled || error.type !== CHECK_IN_ERROR_TYPE.USER_PLAN_NOT_AVAILABLE_IN_PEAK_HOURS)
      return false;
    const { title, subtitle: description, primaryAction, secondaryAction } = error;
    note('Redirecting to peak off peak hours feedback', { error });
    trackEvent('peakoffpeak_restrictions_feedback', fieldsOf(error.extraEventParams));
    NavigationService.navigate({
      name: 'PeakOffPeakHoursFeedback',
      params: { origin: 'checkin_validation', title, description, primaryAction, secondaryAction },
    });
    return true;
  }

  return { navigatePeakOffPeakNavigationFeedback };
}

/**
 * Opens the page on which the member confirms their identity. Resolves to false when the error
 * names none.
 */
export async function verifyAndHandleCheckInRestriction(error: CheckInError): Promise<boolean> {
  // The ids are nested under `extraEventParams.metadata.actionRequired`. Both must be present,
  // since the page is opened with the pair.
  const { actionRequired } = fieldsOf(fieldsOf(error.extraEventParams).metadata);
  const { verificationId, keycloakUrlId } = fieldsOf(actionRequired);
  if (!verificationId || !keycloakUrlId) return false;
  note('Redirecting user to keycloak for selfie verification', {
    keyCloakUrlId: keycloakUrlId,
    verificationId,
  });
  // Awaited first, so the redirect event is sent only once `openUrl` has resolved. A rejection
  // passes on to the caller.
  await keycloak.openUrl({
    url_id: String(keycloakUrlId),
    verification_id: String(verificationId),
  });
  trackEvent('keycloak_unsafe_checkin_redirect');
  return true;
}
