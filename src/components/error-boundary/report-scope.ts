/*
 * Writes what is known about a broken screen into the tags and the `route` context of an error
 * report. Route parameters go through `toSafeJson` first, which blanks secrets and yields an empty
 * text when they can't be turned into JSON.
 */
import type { ErrorScope } from '@/platform/error-reports';
import { blankSecrets, isRecord } from '@/shell/helpers';

type Params = Readonly<Record<string, unknown>>;

interface ScreenRoute {
  name: string;
  params?: object;
}

interface ScreenTags {
  teamOwner?: string;
  journey?: string;
  route?: ScreenRoute;
}

const isPlainValue = (value: unknown) =>
  value === null || (typeof value !== 'object' && typeof value !== 'function');

/** In route parameters a "code" is always a login code, however short. */
const isSecretName = (name: string) => /token$|^code$/i.test(name);

/** The route parameters as JSON without login codes and tokens. */
function toSafeJson(params: unknown): string {
  try {
    // The replacer also visits nested names, so `session.idToken` becomes an empty text as well.
    const blanked = JSON.stringify(blankSecrets(params), (name, value: unknown) =>
      isSecretName(name) ? '' : value,
    );
    // `JSON.stringify` returns undefined for undefined or a function.
    return blanked ?? '';
  } catch {
    return '';
  }
}

export function safelySetScopeTags(scope: ErrorScope, tags: unknown): void {
  if (!isRecord(tags)) return;
  for (const [name, value] of Object.entries(tags)) {
    if (isPlainValue(value)) scope.setTag(name, String(value ?? ''));
  }
}

/**
 * Goes one level deeper per call and gives undefined where a level is missing. `Object.hasOwn`
 * keeps out inherited names such as `constructor`.
 */
function pick(params: unknown, [name, ...rest]: readonly string[]): unknown {
  if (name === undefined) return params;
  return isRecord(params) && Object.hasOwn(params, name) ? pick(params[name], rest) : undefined;
}

/**
 * Copies each level and leaves `target` as it was. Paths with a common start merge: `plan.title`
 * lands beside an earlier `plan.id`. A plain value in the way gives place to an object.
 */
function place(target: Params, [name, ...rest]: readonly string[], value: unknown): Params {
  if (name === undefined) return target;
  const inner = target[name];
  const placed = rest.length > 0 ? place(isRecord(inner) ? inner : {}, rest, value) : value;
  return { ...target, [name]: placed };
}

function pickPaths(params: Params, paths: readonly unknown[]): Params {
  return paths.reduce<Params>((picked, path) => {
    if (typeof path !== 'string') return picked;
    const names = path.split('.');
    const value = pick(params, names);
    return value === undefined ? picked : place(picked, names, value);
  }, {});
}

/** Copies the parameters at the dotted paths into the report; what the report has already wins. */
export function safelySetContextRouteParams(
  scope: ErrorScope,
  params: unknown,
  paths: readonly unknown[] | undefined,
): void {
  if (!Array.isArray(paths) || paths.length === 0 || !isRecord(params)) return;
  const context = scope.getContext('route');
  const known = context?.params ?? {};
  // This function stores the parameters as text, so a context that already holds such text is left
  // alone.
  if (!isRecord(known)) return;
  scope.setContext('route', {
    ...context,
    params: toSafeJson({ ...pickPaths(params, paths), ...known }),
  });
}

export function safelySetCustomTags(
  scope: ErrorScope,
  { teamOwner, journey, route }: ScreenTags,
): void {
  const tags = {
    teamOwner,
    journey,
    screen: route?.name,
    'screen.params': route?.params && toSafeJson(route.params),
  };
  for (const [name, value] of Object.entries(tags)) {
    // An absent value sets no tag, so one set earlier stays.
    if (value !== undefined) scope.setTag(name, value);
  }
}
