import { createContext, type ReactNode, use } from 'react';
import { useZeroResults } from '../../results/use-zero-results';

const Context = createContext<ReturnType<typeof useZeroResults> | undefined>(undefined);

/**
 * Data of the search that all rows need. It is read once for the page, because each reader watches
 * the cache and runs again with every answer.
 */
export function PageFacts({ children }: { children: ReactNode }) {
  return <Context value={useZeroResults()}>{children}</Context>;
}

export function usePageFacts() {
  const facts = use(Context);
  if (!facts) throw new Error('A widget is drawn outside its page.');
  return facts;
}
