import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { Events, emitEvent } from '@/shell/events';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { whenRouteExists } from './when-route-exists';

/** The press is reported while the app is still opening. */
const OPENING_DELAY_MS = 500;
const MOST_TRIES = 20;

/** The app asks for no rating of its own until that of this link has opened. */
const asksForRating = (link: string) => /\/ratings\b.*[?&]partnerId=\w/.test(link);

/** Whether the navigation is ready, and with it the app's listener for links. */
const isReady = () => Boolean(NavigationService.getRef()?.isReady());

function openLink(link: string, triesLeft = MOST_TRIES) {
  setTimeout(() => {
    if (!isReady() && triesLeft > 0) return openLink(link, triesLeft - 1);
    links.open(link).catch((error) => errorReports.captureException(error));
  }, OPENING_DELAY_MS);
}

function parseParams(text: string | undefined): unknown {
  try {
    return JSON.parse(text || '{}');
  } catch {
    return {};
  }
}

/** Opens the screen or link of a notification that the member has pressed. */
export function handleNotification({ data = {} }: { data?: Record<string, string> }): void {
  const { screen, params, ab_uri, uri } = data;
  if (screen) {
    const destination = toDestination(screen, parseParams(params));
    if (!destination) return;
    const open = () => NavigationService.navigate(destination);
    setTimeout(() => whenRouteExists(screen, open), OPENING_DELAY_MS);
    return;
  }
  const link = ab_uri || uri;
  if (!link) return;
  emitEvent(Events.NOTIFICATION_SET_PENDING_PUSHES, {
    isRatingPushPending: asksForRating(link),
    isWhatsNextPushPending: link.includes('whats-next'),
    isDecliningUsagePushPending: link.includes('declining-usage'),
  });
  openLink(link);
}
