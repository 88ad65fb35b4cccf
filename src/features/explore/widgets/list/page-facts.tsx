import { createContext, type ReactNode, use } from 'react';
import { useZeroResults } from '../../results/use-zero-results';

const Context = createContext<ReturnType<typeof useZeroResults> | undefined>(undefined);

/**
 * What every row needs to know of the search. It takes several watchers of the cache, and each answer
 * on any screen wakes them all, so the rows share one set.
 */
export function PageFacts({ children }: { children: ReactNode }) {
  return <Context value={useZeroResults()}>{children}</Context>;
}

export function usePageFacts() {
  const facts = use(Context);
  if (!facts) throw new Error('A widget is drawn outside its page.');
  return facts;
}
