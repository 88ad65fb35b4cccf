import { useUser } from '@/session/user-provider';
import { NavigationService } from '@/shell/navigation-service';
import { getExploreRoute } from '@/shell/tables';

/** Opens Explore on what the member's plan includes. */
export function useOpenExplore(entity?: string): () => void {
  const id = useUser().user?.orders?.[0]?.planId;
  return () =>
    NavigationService.navigate(
      getExploreRoute({ origin: 'profile', entity, plan: id ? { id } : undefined }),
    );
}
