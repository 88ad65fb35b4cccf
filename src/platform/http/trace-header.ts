let targets: readonly string[] = [];
let sampleRate = 0;

/** From then on, requests whose address contains one of the texts can be followed on the server. */
export function propagateTraces(addresses: readonly string[], sampled: number): void {
  targets = addresses.filter(Boolean);
  sampleRate = sampled;
}

const randomHex = (length: number) =>
  Array.from({ length }, () => Math.floor(Math.random() * 16).toString(16)).join('');

/** The standard `traceparent` header, for the requests that carry one. */
export function traceHeaderFor(url: string): [name: string, value: string] | undefined {
  if (!targets.some((target) => url.includes(target))) return undefined;
  const sampled = Math.random() < sampleRate ? '01' : '00';
  return ['traceparent', `00-${randomHex(32)}-${randomHex(16)}-${sampled}`];
}
