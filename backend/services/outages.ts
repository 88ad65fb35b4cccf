import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import { jsonAnswer } from '../requests';
import { type Fault, faultErrors } from '../state/faults';
import type { State } from '../state/state';

/** Headers of an answer that breaks off after its first half. */
const cutShort = { 'content-type': 'application/json', 'content-length': '2' };

export interface Outage {
  fault: Fault;
  /** The operation for which the fault was set; undefined if it was set for a path. */
  operation?: string;
}

function takeFault(state: State, path: string, operations: string[]): Outage | undefined {
  for (const operation of operations) {
    const fault = state.faults.take({ operation });
    if (fault) return { fault, operation };
  }
  const fault = state.faults.take({ path });
  return fault && { fault };
}

/**
 * Makes the request fail as its fault says. Without a `response` the request continues: there is no
 * fault, or only one operation of a list fails.
 */
export async function fail(
  state: State,
  c: Context,
  operations: string[] = [],
): Promise<{ outage?: Outage; response?: Response }> {
  const outage = takeFault(state, c.req.path, operations);
  if (!outage) return {};
  const { fault } = outage;
  if (fault.delay > 0) await new Promise((resolve) => setTimeout(resolve, fault.delay).unref());
  if (fault.drop) {
    const { incoming, outgoing }: HttpBindings = c.env;
    if (fault.status) {
      outgoing.once('finish', () => incoming.socket.destroy());
      return { outage, response: new Response('{', { status: fault.status, headers: cutShort }) };
    }
    incoming.socket.destroy();
    return { outage, response: RESPONSE_ALREADY_SENT };
  }
  const errors = fault.errors && { errors: faultErrors(fault) };
  if (fault.status) {
    const body = { message: 'Asked to fail.', ...errors };
    return { outage, response: jsonAnswer(fault.status, body) };
  }
  if (errors && !outage.operation) return { outage, response: c.json({ data: null, ...errors }) };
  return { outage };
}
