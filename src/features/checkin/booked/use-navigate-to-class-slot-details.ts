/*
 * Opens the `ClassSlotDetails` screen through `NavigationService`, behind a hook that returns the
 * same module-level function on each render.
 */
import type { RouteParams } from '@/navigation/routes';
import { NavigationService } from '@/shell/navigation-service';

function navigateToClassSlotDetails({ params }: { params: RouteParams['ClassSlotDetails'] }) {
  NavigationService.navigate({ name: 'ClassSlotDetails', params });
}

export function useNavigateToClassSlotDetails() {
  return { navigateToClassSlotDetails };
}
