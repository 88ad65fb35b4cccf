import { type Breadcrumb, errorReports } from '@/platform/error-reports';
import { isMirelUser } from '@/session/user';
import { getParams } from '@/shell/helpers';
import {
  NavigationService,
  toDestination,
  trackRouteNavigationStarted,
} from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { store } from '@/store';
import type { RouteName } from '../routes';
import type { LinkContext, PathHandler } from './types';

export type Query = Partial<Record<string, string>>;

export interface Link extends LinkContext {
  query: Query;
}

/** The screen that a link opens, with its parameters. */
export interface Visit {
  screen: RouteName;
  /** Without parameters the link is only tracked, and no screen opens. */
  params?: object;
  /** Parameters of the event "deeplink". */
  event?: Record<string, unknown>;
}

interface FeatureLink {
  path: RegExp;
  type: string;
  /** Whether only members of the current platform can follow the link. */
  forPlatformUsers?: boolean;
  /** Runs for every user, before anything else. */
  before?: (link: Link) => void;
  /** The screen to open; undefined when the link is not to be followed. */
  visit: (link: Link) => Visit | undefined;
  onError?: (error: unknown) => void;
}

export function follow(type: string, { screen, params, event }: Visit) {
  const destination = params && toDestination(screen, params);
  if (destination) NavigationService.navigate({ ...destination, deeplinkPath: type });
  if (event) trackEvent('deeplink', event);
  trackRouteNavigationStarted({ screen, type });
}

/** Reports a failure together with its link. */
export const reportAs =
  (message: string, details: Breadcrumb = { type: 'navigation' }) =>
  (error: unknown) => {
    errorReports.addBreadcrumb({ ...details, level: 'error', message });
    errorReports.captureException(error);
  };

/** What the pattern's group has matched, without the query. */
export const caughtWord = ({ match }: LinkContext) => match[1]?.split('?')[0];

export function featureLink(definition: FeatureLink): PathHandler {
  const { path: pattern, type, forPlatformUsers, before, visit, onError } = definition;

  function open(context: LinkContext) {
    const link = { ...context, query: getParams(context.path) };
    before?.(link);
    if (forPlatformUsers && !isMirelUser(store.getState())) return;
    const wanted = visit(link);
    if (wanted) follow(type, wanted);
  }

  if (!onError) return { path: pattern, callback: open };
  return {
    path: pattern,
    callback(context) {
      try {
        open(context);
      } catch (error) {
        onError(error);
      }
    },
  };
}
