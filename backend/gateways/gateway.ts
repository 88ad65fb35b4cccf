/*
 * Serves a GraphQL gateway as Hono routes, with one operation or a batch of them in a POST. A
 * request is read and logged, may then meet a prepared outage, and needs a caller whom the gateway
 * admits before its operations run side by side in Yoga. Log entries are made without a status,
 * which the step that answers or refuses the request fills in later.
 */
import { createSchema, createYoga, type YogaServerInstance } from 'graphql-yoga';
import { Hono } from 'hono';
import { requireCaller } from '../identity/tokens';
import { isJsonRecord, type JsonRecord, withoutSecrets } from '../json';
import { refuse } from '../refusal';
import { jsonAnswer, originOf, readJson } from '../requests';
import { fail, type Outage } from '../services/outages';
import { faultErrors } from '../state/faults';
import type { LogEntry } from '../state/log';
import type { State } from '../state/state';
import type { GatewayContext, Resolvers } from './context';
import { readSchema } from './schema';

const mostInOneBatch = 10;

export interface Gateway {
  name: 'frontdoor' | 'bff';
  path: string;
  resolvers: Resolvers[];
  /** Whether this gateway serves the member at all. */
  admits?: (context: GatewayContext) => boolean;
  /** Sent beside the data of each answer. */
  extensions?: (context: GatewayContext) => JsonRecord;
}

interface Operation {
  name: string;
  query: string;
  variables: JsonRecord;
}

/**
 * The name is operationName if that is a string, and otherwise the first name written after
 * "query" or "mutation": "query Home { user }" gives "Home", and "{ user }" gives an empty name.
 * Variables that are no record count as none.
 */
function readOperation(value: unknown): Operation {
  if (!isJsonRecord(value) || typeof value.query !== 'string') {
    throw refuse(400, 'An operation needs a "query".');
  }
  const { query, variables, operationName } = value;
  const written = query.match(/\b(?:query|mutation)\s+(\w+)/)?.[1];
  return {
    name: typeof operationName === 'string' ? operationName : (written ?? ''),
    query,
    variables: isJsonRecord(variables) ? variables : {},
  };
}

/**
 * A list is a batch even if it holds one operation. A single malformed operation refuses the whole
 * batch, because readOperation throws.
 */
function readOperations(body: unknown): Operation[] {
  if (!Array.isArray(body)) return [readOperation(body)];
  if (body.length === 0 || body.length > mostInOneBatch) {
    throw refuse(400, `A batch holds 1 to ${mostInOneBatch} operations.`);
  }
  return body.map(readOperation);
}

/**
 * Hands the operation to Yoga as a request of its own, so that each operation of a batch gets its
 * own status and errors. An answer that is no JSON record becomes an empty result.
 */
async function run(
  yoga: YogaServerInstance<GatewayContext, object>,
  operation: Operation,
  context: GatewayContext,
): Promise<{ status: number; result: JsonRecord }> {
  const { name, query, variables } = operation;
  // An empty name becomes undefined, which JSON.stringify leaves out; otherwise GraphQL would look
  // for an operation with an empty name.
  const request = new Request(`${context.origin}/graphql`, {
    method: 'POST',
    headers: {
      'content-type': 'application/json',
      // The older type has the status 200 even for what is no operation of the schema.
      accept: 'application/graphql-response+json',
    },
    body: JSON.stringify({ query, variables, operationName: name || undefined }),
  });
  const response = await yoga.fetch(request, context);
  const result: unknown = await response.json();
  return { status: response.status, result: isJsonRecord(result) ? result : {} };
}

/**
 * The schema and the Yoga server are built once for the gateway and shared by its requests; what
 * belongs to one request travels in the context.
 */
export function gatewayRoutes(state: State, gateway: Gateway): Hono {
  const yoga = createYoga<GatewayContext>({
    schema: createSchema({ typeDefs: readSchema(gateway.name), resolvers: gateway.resolvers }),
    graphqlEndpoint: '/graphql',
    graphiql: false,
    landingPage: false,
    logging: 'error',
  });

  /** One operation of a request: its own fault, if one waits for it, or its answer. */
  async function answer(operation: Operation, context: GatewayContext, outage?: Outage) {
    // The fault hits only the operation with the matching name, so the rest of a batch still runs.
    if (outage?.operation === operation.name && outage.fault.errors) {
      return { status: 200, result: { data: null, errors: faultErrors(outage.fault) } };
    }
    const { status, result } = await run(yoga, operation, context);
    // Extensions go only beside data; an operation without data keeps its answer as Yoga gave it.
    if (!result.data || !gateway.extensions) return { status, result };
    return { status, result: { ...result, extensions: gateway.extensions(context) } };
  }

  const routes = new Hono();
  routes.post(gateway.path, async (c) => {
    const body = await readJson(c);
    const operations = readOperations(body);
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

    // This precedes the check of the caller, so a prepared outage also answers requests without a
    // valid token.
    const { outage, response } = await fail(
      state,
      c,
      operations.map(({ name }) => name),
    );
    if (response) {
      note(response.status);
      return response;
    }
    // The error is thrown on after the status is noted, so the request still ends here.
    const caller = await requireCaller(state, c.req.header('authorization')).catch((error) => {
      note(401);
      throw error;
    });
    const context: GatewayContext = { ...caller, state, origin: originOf(c) };
    if (gateway.admits && !gateway.admits(context)) {
      note(403);
      throw refuse(403, 'This account is still on the older platform.');
    }

    // Promise.all keeps the order of its input whichever operation finishes first, so answers,
    // entries and results share their indexes.
    const answers = await Promise.all(
      operations.map((operation) => answer(operation, context, outage)),
    );
    for (const [index, { status, result }] of answers.entries()) {
      noteAnswer(entries[index], status, result);
    }
    const results = answers.map(({ result }) => result);
    // The form of the body decides, not the count: a batch of one is answered with a list of one.
    // The list itself has status 200, and the statuses of its operations appear only in the log.
    if (Array.isArray(body)) return c.json(results);
    return jsonAnswer(answers[0]?.status ?? 200, results[0] ?? {});
  });
  // Registered after the POST route, which answers without passing on, so this one gets only the
  // other methods.
  routes.all(gateway.path, (c) => c.json({ message: 'Send operations by POST.' }, 405));
  return routes;
}

function noteAnswer(entry: LogEntry | undefined, status: number, result: JsonRecord): void {
  if (!entry) return;
  entry.status = status;
  if (result.errors) entry.errors = result.errors;
}
