import { exchangeWithinBy } from './exchange-within';
import { namingNetworkErrors } from './network-error';
import { propagateTraces, traceHeaderFor } from './trace-header';
import type { Request as SendRequest } from './types';

export type * from './types';
export { propagateTraces };

/** Headers that browsers set themselves, and refuse from a script. */
const ownedByBrowser = ['user-agent', 'cookie'];

export const request: SendRequest = async (input, init) => {
  const prepared = new Request(input, init);
  for (const name of ownedByBrowser) prepared.headers.delete(name);
  const traceHeader = traceHeaderFor(prepared.url);
  if (traceHeader) prepared.headers.set(...traceHeader);
  return namingNetworkErrors(() => fetch(prepared), prepared.signal);
};

export const exchangeWithin = exchangeWithinBy(request);
