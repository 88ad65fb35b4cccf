import { collect } from '../collector';
import { randomUuid } from '../random';
import type { CreateCustomerDataClient } from './types';

export type * from './types';

export const createCustomerDataClient: CreateCustomerDataClient = () => {
  let anonymousId = randomUuid();
  let userId: string | undefined;
  const report = (record: Record<string, unknown>) =>
    collect('user', { service: 'customer-data', anonymousId, userId, ...record });
  return {
    async identify(id, traits = {}) {
      userId = id;
      report({ type: 'identify', traits });
    },
    async track(event, properties = {}) {
      report({ type: 'track', event, properties });
    },
    async reset() {
      report({ type: 'reset' });
      userId = undefined;
      anonymousId = randomUuid();
    },
  };
};
