/*
 * Draws the cards that take the place of the nearby partners when the request failed, no position
 * is available or the list is empty. Each one fills the same InComponentFeedback with its own
 * texts. The location card also leads the member through granting access, and hands control back
 * through onRetry once a new attempt makes sense. The empty card leads on to a search instead.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useOnForeground, useWhen, useWhileOffline } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import {
  isApproximate,
  isLocationRefused,
  useCheckInLocation,
  useFeedback,
} from '@/features/checkin';
import { errorReports } from '@/platform/error-reports';
import { refusesInSilence } from '@/platform/permissions';
import { isNetworkErrorOrTimeout } from '@/session/network';
import type { PositionError } from '@/session/permissions';
import { getExploreRoute } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { logger, trackEvent } from '@/shell/reporting';
import { failureTexts, InComponentFeedback } from '../cards/in-component-feedback';
import { ownText } from '../texts';
import { type LocationPermission, send, useTrackings } from '../tracking';
import type { NearbyFeedbackFragment } from './documents.generated';

export function ErrorComponent({ error, refresh }: { error: unknown; refresh: () => unknown }) {
  // Only a network error or a timeout turns on the offline handling that is given `refresh`. Other
  // errors just show their texts.
  useWhileOffline(isNetworkErrorOrTimeout(error), { refresh });
  return <InComponentFeedback icon={icons.AlertTriangle} {...failureTexts(error, 'walkin')} />;
}

export interface NoLocation {
  locationPermission: LocationPermission;
  error?: Partial<PositionError>;
}

export function NoGPSCard({
  locationPermission,
  error,
  onRetry,
}: NoLocation & { onRetry: () => void }) {
  const { allowed, check, request } = locationPermission;
  const { t } = useTranslation('attendance');
  const isFocused = useIsFocused();
  const { checkinShareLocationSelected } = useTrackings().getWalkInTrackings({});
  const { locateAtDoor } = useCheckInLocation();
  const { handleErrorGetLocation } = useFeedback({ routeName: 'Attendance' });
  // True when the member can do something about it: the permission is missing, or it is granted
  // but the position was refused or is only approximate. With the permission granted and a timeout
  // as the error it is false, so the card shows the general error without a button.
  const canAsk =
    !allowed || (error !== undefined && (isLocationRefused(error) || isApproximate(error)));

  // Reads the permission again, as it may have been changed in the system settings. A failed check
  // is only logged, so it neither rejects unhandled nor changes the card.
  const look = () => check().catch((failure) => logger.warning('NoGPSCard: check failed', failure));
  useOnForeground(look);
  useWhen(isFocused && !allowed, look);

  // Reports only position errors that the member can't solve here, and only those with a code. It
  // runs again when the error object changes, so a retry that fails with a new error is reported
  // too.
  useEffect(() => {
    if (canAsk || !error?.code) return;
    const { code, message, type } = error;
    trackEvent('checkin_booking_position_error', {
      origin: 'partners_nearby',
      code,
      message,
      type,
    });
  }, [canAsk, error]);

  // An approximate position takes its own path, since the permission is already there and asking
  // again wouldn't make it precise. Only if locateAtDoor returns no error does the list retry;
  // otherwise its error goes to the feedback.
  async function share() {
    send(checkinShareLocationSelected);
    if (isApproximate(error)) {
      const { error: stillMissing } = await locateAtDoor();
      return stillMissing ? handleErrorGetLocation({ error: stillMissing }) : onRetry();
    }
    const isGranted = await request();
    // A refusal gets feedback only where refusesInSilence is set. Elsewhere the function ends here
    // without a message. `allowed` below is still the value from before the request.
    if (!isGranted && refusesInSilence) return handleErrorGetLocation();
    // If only location was switched off, the permission was granted already. Granting it changes
    // nothing then, so the retry is started here.
    if (isGranted && allowed) onRetry();
  }

  const about = canAsk
    ? 'walkin.feedback.no_geolocation_permission'
    : 'checkin.get_geolocation_error';
  return (
    <InComponentFeedback
      icon={icons.Map}
      title={ownText(`${about}.title`)}
      message={ownText(`${about}.description`)}
      button={canAsk ? { buttonText: ownText(`${about}.button.title`), onPress: share } : undefined}
      accessibilityHint={t('accessibility.button_enable_location_hint')}
    />
  );
}

/**
 * The server's texts come first, and each missing one falls back to the app's own text by itself.
 * A list without any feedback therefore still gives a complete card.
 */
export function EmptyComponent({ emptyList }: { emptyList?: NearbyFeedbackFragment | null }) {
  const { t } = useTranslation('attendance');
  const text = (key: string) => ownText(`walkin.feedback.no_partner_nearby.${key}`);

  function lookFurther() {
    const named = emptyList?.button?.route;
    // Falls back to the search for facilities both when the server names no route and when
    // toDestination gives nothing for the name.
    const route =
      (named?.name && toDestination(named.name, named.params)) ||
      getExploreRoute({ entity: 'facility', origin: 'attendance' });
    errorReports.addBreadcrumb({
      category: 'checkInTab-partnerNearby-emptyList',
      message: 'User clicked on the empty list button',
      level: 'info',
      data: { route },
    });
    NavigationService.navigate(route);
  }

  return (
    <InComponentFeedback
      icon={icons.Checkin}
      title={emptyList?.title ?? text('title')}
      message={emptyList?.description ?? text('description')}
      button={{
        buttonText: emptyList?.button?.label ?? text('button.title'),
        onPress: lookFurther,
      }}
      accessibilityHint={t('accessibility.button_find_studios_hint')}
    />
  );
}
