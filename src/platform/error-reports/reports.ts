/*
 * Assembles error reports and traces and hands them to the collector. The options, user,
 * breadcrumbs and stack of scopes live in one closure that the returned methods share. A captured
 * error or message is sampled, merged with that shared data, offered to `beforeSend` and made
 * plain before it leaves. Until `init` has run, captures send nothing, but tags, user and
 * breadcrumbs are already kept for later reports.
 */
import { collect } from '../collector';
import { propagateTraces } from '../http';
import { randomUuid } from '../random';
import { createErrorBoundary } from './boundary';
import { measureNavigation } from './navigation-times';
import { toPlain, toPlainRecord } from './plain';
import { copyScope, emptyScope, type ScopeData, scopeOf } from './scope';
import type {
  Breadcrumb,
  CaptureContext,
  ErrorEvent,
  ErrorReportOptions,
  ErrorReports,
} from './types';

const longestTrail = 100;

/** `watchUncaught` calls back with each error that no other code catches. */
export function createErrorReports(watchUncaught: (onError: (error: unknown) => void) => void) {
  let options: ErrorReportOptions | undefined;
  let user: Record<string, unknown> | undefined;
  let trail: (Breadcrumb & { time: number })[] = [];
  // The first entry stays for good, and `withScope` puts copies on top of it.
  const scopes: ScopeData[] = [emptyScope()];
  const currentScope = () => scopes.at(-1) ?? emptyScope();

  function report(
    what: Pick<ErrorEvent, 'message' | 'error'>,
    { extra, data, tags }: CaptureContext = {},
    originalException?: unknown,
  ): string {
    const eventId = randomUuid().replaceAll('-', '');
    // `Math.random()` stays below 1, so a rate of 1 keeps every event and 0 keeps none. The caller
    // gets an id either way, so an id doesn't prove that something was sent.
    if (!options || Math.random() >= options.sampleRate) return eventId;
    const scope = currentScope();
    // Later spreads win: a tag passed with the call replaces the scope's tag of the same name, and
    // `extra` wins over `data`.
    const event: ErrorEvent = {
      eventId,
      ...what,
      user,
      tags: { ...scope.tags, ...tags },
      contexts: { ...scope.contexts },
      extra: { ...scope.extra, ...data, ...extra },
      breadcrumbs: [...trail],
    };
    // The event holds only a name, message and stack, so the raw thrown value goes along as a
    // hint.
    const outgoing = options.beforeSend(event, { originalException });
    if (outgoing) {
      collect('error', { ...toPlainRecord(outgoing), environment: options.environment });
    }
    return eventId;
  }

  // Code can throw anything: a string becomes the message as it is, and `{ code: 7 }` becomes
  // `{"code":7}`. `toPlain` comes first because `JSON.stringify` throws on cycles and bigints.
  const toReportedError = (error: unknown) =>
    error instanceof Error
      ? { name: error.name, message: error.message, stack: error.stack }
      : {
          name: 'Error',
          message: typeof error === 'string' ? error : JSON.stringify(toPlain(error)),
        };

  const isTraced = () => options !== undefined && Math.random() < options.tracesSampleRate;

  const capture: Pick<ErrorReports, 'withScope' | 'captureException'> = {
    captureException: (error, context) => report({ error: toReportedError(error) }, context, error),
    withScope(callback) {
      const scope = copyScope(currentScope());
      scopes.push(scope);
      try {
        callback(scopeOf(scope));
      } finally {
        // Removes the copy even if the callback throws. Work that the callback leaves for later
        // runs without it.
        scopes.pop();
      }
    },
  };

  const reports: ErrorReports = {
    ...capture,
    init(chosen) {
      // A later call replaces the options but adds no second watcher, which would report each
      // uncaught error twice.
      const first = options === undefined;
      options = chosen;
      propagateTraces(chosen.tracePropagationTargets, chosen.tracesSampleRate);
      if (first) watchUncaught((error) => capture.captureException(error));
    },
    captureMessage: (message, context) => report({ message }, context),
    addBreadcrumb(breadcrumb) {
      trail = [...trail, { ...breadcrumb, time: Date.now() }].slice(-longestTrail);
    },
    setTag(name, value) {
      // Inside `withScope` this is the copy, so the change ends with the callback.
      const { tags } = currentScope();
      if (value === undefined) delete tags[name];
      else tags[name] = value;
    },
    setUser(record) {
      user = record ?? undefined;
    },
    setMeasurement: (name, value, unit) => collect('trace', { name, value, unit }),
    registerNavigationContainer(container) {
      if (isTraced())
        collect('trace', { name: 'app_start', duration: Math.round(performance.now()) });
      measureNavigation(container, (screen, duration) => {
        if (!isTraced()) return;
        // With a `finalTimeout` of 3000, a navigation of 4200 ms is recorded as 3000.
        const finished = Math.min(duration, options?.finalTimeout ?? duration);
        collect('trace', { name: 'navigation', screen, duration: Math.round(finished) });
      });
    },
    ErrorBoundary: createErrorBoundary(capture),
    wrap: (root) => root,
  };
  return reports;
}
