/*
 * Serves a GraphQL gateway as Hono routes, with one operation or a batch of them in a POST. A
 * request has its time zone noted, is read and logged, may meet a prepared outage, and needs an
 * admitted caller before its operations run side by side in Yoga. Results without errors bypass
 * JSON text through a WeakMap keyed by the inner request. The operations share one context, and
 * the moments reported to its changesAt settle the expires header.
 */
import { createYoga, type Plugin, type YogaServerInstance } from 'graphql-yoga';
import { Hono } from 'hono';
import { requireCaller } from '../identity/tokens';
import { isJson, isJsonRecord, withoutSecrets } from '../json';
import { refuse } from '../refusal';
import { jsonAnswer, languageOf, originOf, readJson } from '../requests';
import { fail, type Outage } from '../services/outages';
import { faultAnswer } from '../state/faults';
import type { LogEntry } from '../state/log';
import type { State } from '../state/state';
import { now, startOfDay, today } from '../world/clock';
import { addDays } from '../world/local-time';
import { noteTimeZone } from '../world/world';
import type { GatewayContext } from './context';
import type { Gateway } from './gateways';
import { type Operation, readOperations } from './operations';
import { limitRootFields } from './root-fields';

/**
 * Wider than a JSON record, because results that are handed over directly were never parsed from
 * JSON.
 */
type Result = Record<string, unknown>;

/**
 * The rule takes effect during validation, so an operation with too many root fields is refused
 * before a resolver runs.
 */
const checkSize: Plugin = {
  onValidate: ({ addValidationRule }) => addValidationRule(limitRootFields),
};

/**
 * Each operation has its own Request as key, so operations running at once don't mix up their
 * results. The weak keys let an entry go together with its request.
 */
const cleanResults = new WeakMap<object, Result>();

/**
 * Passes results on as records, because writing a long answer as text and parsing it again would
 * take a fifth of its time.
 */
const handOverCleanResults: Plugin = {
  // Results with errors or without data take the normal way, on which Yoga chooses their status
  // and writes their body.
  onResultProcess({ request, result, setResultProcessor }) {
    if (!('data' in result) || result.errors) return;
    cleanResults.set(request, { data: result.data });
    // The empty response only completes Yoga's work; run takes the result from the map and doesn't
    // read this body.
    setResultProcessor((_, { Response }) => new Response(), 'application/json');
  },
};

async function run(
  yoga: YogaServerInstance<GatewayContext, object>,
  operation: Operation,
  context: GatewayContext,
): Promise<{ status: number; result: Result }> {
  const { name, query, variables } = operation;
  // An empty name becomes undefined and so is left out of the body; GraphQL would otherwise look
  // for an operation with an empty name.
  const request = new Request(`${context.origin}/graphql`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      // With the older content type even an invalid operation would be answered with status 200.
      accept: 'application/graphql-response+json',
    },
    body: JSON.stringify({ query, variables, operationName: name || undefined }),
  });
  const response = await yoga.fetch(request, context);
  // This must come before the body is read, since a clean result has an empty one, which
  // response.json() can't parse.
  const clean = cleanResults.get(request);
  if (clean) return { status: 200, result: clean };
  const result: unknown = await response.json();
  return { status: response.status, result: isJsonRecord(result) ? result : {} };
}

export function gatewayRoutes(state: State, gateway: Gateway): Hono {
  const yoga = createYoga<GatewayContext>({
    schema: gateway.schema,
    graphqlEndpoint: '/graphql',
    graphiql: false,
    landingPage: false,
    logging: 'error',
    plugins: [checkSize, handOverCleanResults],
  });

  /** Answers one operation of a request, or makes it fail if a fault was set for it. */
  async function answer(operation: Operation, context: GatewayContext, outage?: Outage) {
    // False for other operations, which run as usual; so does the named one if faultAnswer has
    // nothing to give for its fault.
    const prepared = outage?.operation === operation.name && faultAnswer(outage.fault);
    if (prepared) return { status: 200, result: prepared };
    const { status, result } = await run(yoga, operation, context);
    if (!result.data || !gateway.extensions) return { status, result };
    return { status, result: { ...result, extensions: gateway.extensions(context) } };
  }

  const routes = new Hono();
  // The app takes the time from here, and the zone in which the gyms have their days and hours.
  routes.use(gateway.path, async (c, next) => {
    // Noted before the handler runs, because the end of today, computed there, depends on the
    // zone.
    noteTimeZone(state.world, c.req.header('timezone') ?? '');
    // Read before the operations run, so the app is told when its request began and not when it
    // ended.
    const date = new Date(now(state.world)).toUTCString();
    await next();
    c.header('date', date);
    c.header('timezone', state.world.timeZone);
  });
  routes.post(gateway.path, async (c) => {
    const body = await readJson(c);
    const operations = readOperations(body);
    // One entry for each operation, in the same order, so that answers can be matched to entries
    // by index. They exist before the outage and the caller are dealt with, so refused requests
    // are logged too.
    const entries = operations.map(({ name, query, variables }) =>
      state.log.add('graphql', {
        gateway: gateway.name,
        operation: name,
        flow: query.match(/@flow\(name:\s*"([^"]*)"/)?.[1] ?? null,
        variables: withoutSecrets(variables),
        batch: operations.length,
        headers: withoutSecrets(Object.fromEntries(c.req.raw.headers)),
      }),
    );
    const note = (status: number) => {
      for (const entry of entries) entry.status = status;
    };

    // An outage that brings its own response ends the request before the token is looked at.
    const { outage, response } = await fail(
      state,
      c,
      operations.map(({ name }) => name),
    );
    if (response) {
      note(response.status);
      return response;
    }
    const caller = await requireCaller(state, c.req.header('authorization')).catch((error) => {
      note(401);
      throw error;
    });
    const { world } = state;
    const askedAt = now(world);
    // Much of what answers say is about today.
    let end = startOfDay(world, addDays(today(world), 1));
    const context: GatewayContext = {
      ...caller,
      world,
      state,
      origin: originOf(c),
      language: languageOf(c),
      // Resolvers call this with the moments at which their answers stop being true. It only ever
      // brings the end forward, so the order of calls doesn't matter. Asked at 10:00,
      // changesAt(9:00, 18:00) ignores the past moment and moves the end from midnight to 18:00; a
      // later call with 20:00 changes nothing.
      changesAt(...moments) {
        end = Math.min(end, ...moments.filter((moment) => moment > askedAt));
      },
    };
    if (gateway.admits && !gateway.admits(context)) {
      note(403);
      throw refuse(403, 'This account is still on the older platform.');
    }

    // All operations must be done before the expires header is written, since each may still bring
    // the end forward.
    const answers = await Promise.all(
      operations.map((operation) => answer(operation, context, outage)),
    );
    for (const [index, { status, result }] of answers.entries()) {
      noteAnswer(entries[index], status, result);
    }
    // HTTP dates have whole seconds. Rounding up keeps an answer from expiring before the change:
    // an end at 61500 ms becomes 62000, whereas 61000 would have the app ask again too early.
    c.header('expires', new Date(Math.ceil(end / 1000) * 1000).toUTCString());
    const results = answers.map(({ result }) => result);
    // A batch of one is still answered with a list. The list has status 200, whatever the statuses
    // of its operations.
    if (Array.isArray(body)) return c.json(results);
    return jsonAnswer(answers[0]?.status ?? 200, results[0] ?? {});
  });
  // Other methods than POST end up here, since the POST route above answers its requests itself.
  routes.all(gateway.path, (c) => c.json({ message: 'Send operations by POST.' }, 405));
  return routes;
}

function noteAnswer(entry: LogEntry | undefined, status: number, result: Result): void {
  if (!entry) return;
  entry.status = status;
  if (isJson(result.errors)) entry.errors = result.errors;
}
