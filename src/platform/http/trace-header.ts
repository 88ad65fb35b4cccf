let targets: readonly string[] = [];
let sampleRate = 0;

/**
 * Adds a trace header to requests whose address contains one of the texts, so that the server can
 * follow them.
 */
export function propagateTraces(addresses: readonly string[], sampled: number): void {
  targets = addresses.filter(Boolean);
  sampleRate = sampled;
}

const randomHex = (length: number) =>
  Array.from({ length }, () => Math.floor(Math.random() * 16).toString(16)).join('');

/** The `traceparent` header for this address, if it gets one. */
export function traceHeaderFor(url: string): [name: string, value: string] | undefined {
  if (!targets.some((target) => url.includes(target))) return undefined;
  const sampled = Math.random() < sampleRate ? '01' : '00';
  return ['traceparent', `00-${randomHex(32)}-${randomHex(16)}-${sampled}`];
}
