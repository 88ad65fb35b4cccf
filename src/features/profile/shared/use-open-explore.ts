import { useUser } from '@/session/user-provider';
import { openExplore } from '@/shell/navigation-service';

/** Opens Explore on what the member's plan includes. */
export function useOpenExplore(entity?: string): () => void {
  const id = useUser().user?.orders?.[0]?.planId;
  return () => openExplore({ origin: 'profile', entity, plan: id ? { id } : undefined });
}
