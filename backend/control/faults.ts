/*
 * Turns a request body into a Fault, with defaults for what was left out. The body's shape is
 * checked first; then "match" decides the way. With a leading slash it is compared with the routes
 * that the caller passes in, otherwise it is looked up among the operation names found in the
 * app's sources. Those names are kept between calls and read again on a miss.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { isJson, isJsonRecord, type JsonRecord } from '../json';
import { refuse } from '../refusal';
import type { Fault } from '../state/faults';
import { between, fitting, flag, listOf, orNull, recordOf, text } from './shapes';

const appSources = join(__dirname, '..', '..', 'src');

const askedFault = recordOf({
  match: text,
  status: orNull(between(200, 599)),
  errors: orNull(listOf(fitting('JSON', isJson))),
  data: orNull(fitting('a record', isJsonRecord)),
  delay: orNull(between(0, 3_600_000)),
  drop: orNull(flag),
  times: orNull(between(0, 1_000_000)),
  unlisted: orNull(flag),
});

export function operationsOfApp(kinds = 'query|mutation'): Set<string> {
  const operations = new Set<string>();
  // Finds "plans" in "query plans {" and in "query plans($id: ID!)". An operation without a name
  // is not found. The kinds go into the pattern as they are, separated by "|".
  const names = new RegExp(`\\b(?:${kinds})\\s+(\\w+)\\s*[({@]`, 'g');
  for (const file of readdirSync(appSources, { recursive: true, encoding: 'utf8' })) {
    // Takes files whose names end in "documents.ts" or "documents.bff.ts".
    if (!/documents(\.bff)?\.ts$/.test(file)) continue;
    const source = readFileSync(join(appSources, file), 'utf8');
    for (const [, found = ''] of source.matchAll(names)) {
      operations.add(found);
    }
  }
  return operations;
}

/**
 * Starts empty, so the first lookup reads the files.
 */
let known = new Set<string>();

/**
 * Whether the app has an operation of this name. If it isn't known, the app's files are read again,
 * because they may have changed.
 */
function isOperationOfApp(name: string): boolean {
  if (!known.has(name)) known = operationsOfApp();
  return known.has(name);
}

/** Whether a path of the route can contain this piece outside its parameters. */
function canHold(route: string, piece: string): boolean {
  // "/v1/claim/" becomes "v1" and "claim". A lone "/" leaves no parts and fits no route.
  const wanted = piece.replace(/\/$/, '').split('/').slice(1);
  const segments = route.split('/').slice(1);
  // A final "*" also stands for the segments beyond the route's end.
  const tail = segments.at(-1) === '*' ? '*' : undefined;
  return segments.some((_, start) => {
    const fits = wanted.map((part, n) => {
      const segment = segments[start + n] ?? tail;
      // "open" counts as a fit but not as proof. At least one part must match a literal segment,
      // or any word would fit a route that has a parameter.
      if (segment === '*' || segment?.startsWith(':')) return 'open';
      // The last part may be just the start of a segment, the earlier ones must be equal. For
      // "/checkin/:id/watch", the piece "/checkin/42/wa" gives true, "open", true.
      return n === wanted.length - 1 ? segment?.startsWith(part) : segment === part;
    });
    return fits.every(Boolean) && fits.includes(true);
  });
}

/**
 * Reads a fault, and refuses one that could never occur: a test would pass because nothing fails.
 */
export function readFault(body: JsonRecord, routes: readonly string[]): Fault {
  const { match, status, errors, data, delay, drop, times, unlisted } = askedFault(body, 'fault');
  if (match.startsWith('/')) {
    if (!routes.some((route) => canHold(route, match))) {
      throw refuse(400, `No service has a path with "${match}" in it.`);
    }
    if (data) throw refuse(400, '"data" answers an operation, not a path.');
  } else if (!unlisted && !isOperationOfApp(match)) {
    throw refuse(
      400,
      `The app has no operation "${match}". For a test's own, add "unlisted": true.`,
    );
  }
  // "left" is 1 if "times" is missing and endless if it is 0; 3 stays 3.
  return {
    match,
    status: status ?? undefined,
    errors: errors ?? undefined,
    data: data ?? undefined,
    delay: delay ?? 0,
    drop: drop ?? false,
    left: times === 0 ? Number.POSITIVE_INFINITY : (times ?? 1),
  };
}
