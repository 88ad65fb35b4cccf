/**
 * A `userId` given to `identify` goes with later `track` calls until `reset` drops it.
 */
export interface CustomerDataClient {
  identify(userId: string, traits?: Record<string, unknown>): Promise<void>;
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  reset(): Promise<void>;
}

export type CreateCustomerDataClient = (options: { writeKey: string }) => CustomerDataClient;
