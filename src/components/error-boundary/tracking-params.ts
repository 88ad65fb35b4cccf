import { blankSecrets, messageOf } from '@/shell/helpers';
import { JOURNEYS, OWNERS } from './owners';

interface CaughtError {
  error: unknown;
  teamOwner?: string;
  journey?: string;
  screen?: string;
  sentryEventId?: string;
}

/** An error that the root navigator reports itself. */
const MOUNT_FAILURE = '[MirelNavigator]';

/** The parameters of "ErrorBoundary_triggered", or null for errors that are not tracked. */
export function errorBoundaryTrackingParams({
  error,
  teamOwner,
  journey = JOURNEYS.Default,
  screen = 'Screen not handled',
  sentryEventId,
}: CaughtError) {
  const message = messageOf(error) ?? '';
  if (message.includes(MOUNT_FAILURE)) return null;
  return {
    errorBoundary_teamOwner: teamOwner ? `<${teamOwner}>` : OWNERS.Default,
    errorBoundary_journey: journey,
    errorBoundary_message: blankSecrets(message),
    errorBoundary_screen: screen,
    ...(sentryEventId ? { errorBoundary_sentryEventId: sentryEventId } : {}),
  };
}
