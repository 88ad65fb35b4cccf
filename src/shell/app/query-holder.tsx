import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';

const queryHolder = new QueryClient();

/** Holds the state of requests that do not go through GraphQL. */
export function QueryHolderProvider({ children }: { children: ReactNode }) {
  return <QueryClientProvider client={queryHolder}>{children}</QueryClientProvider>;
}
