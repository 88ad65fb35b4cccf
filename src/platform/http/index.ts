import { exchangeWithinBy } from './exchange-within';
import { namingNetworkErrors } from './network-error';
import { propagateTraces, traceHeaderFor } from './trace-header';
import type { Request as SendRequest } from './types';

export type * from './types';
export { propagateTraces };

export const request: SendRequest = (input, init) => {
  const asked = input instanceof Request ? input : undefined;
  const headers = new Headers(init?.headers ?? asked?.headers);
  const traceHeader = traceHeaderFor(asked?.url ?? String(input));
  if (traceHeader) headers.set(...traceHeader);
  return namingNetworkErrors(
    () => fetch(input, { ...init, headers }),
    init?.signal ?? asked?.signal,
  );
};

export const exchangeWithin = exchangeWithinBy(request);
