import { startTrace, type Trace } from '@/platform/traces';

interface TraceAttribute {
  key: string;
  value: string;
}

const running = new Map<string, Trace>();

function putAttributes(name: string, attributes: Readonly<Record<string, string>>) {
  const trace = running.get(name);
  for (const [key, value] of Object.entries(attributes)) trace?.putAttribute(key, value);
}

/** Starting a trace that is still running measures anew; the unfinished one is not sent. */
function startTracing(name: string) {
  running.set(name, startTrace(name));
}

function startTraceWithAttributes(name: string, attributes: readonly TraceAttribute[]) {
  startTracing(name);
  for (const { key, value } of attributes) running.get(name)?.putAttribute(key, value);
}

function stopTracing(name: string) {
  const trace = running.get(name);
  running.delete(name);
  trace?.stop();
}

/**
 * Named measurements that one screen starts and another stops. Attributes and stops of a trace that
 * is not running do nothing, so several places may stop the same one.
 */
export const PerformanceTraces = {
  startTracing,
  startTraceWithAttributes,
  startTraceWithoutCacheWithAttributes: startTraceWithAttributes,
  stopTracing,
  stopTraces: (names: readonly string[]) => names.forEach(stopTracing),
  putAttribute: (name: string, key: string, value: string) => putAttributes(name, { [key]: value }),
  putAttributes,
  putAttributesOnTraces(names: readonly string[], attributes: Readonly<Record<string, string>>) {
    for (const name of names) putAttributes(name, attributes);
  },
};
