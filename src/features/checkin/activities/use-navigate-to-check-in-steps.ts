/*
 * Opens the CheckInSteps screen for one product of a partner, after looking at the user's plan.
 */
import { useUser } from '@/session/user-provider';
import { NavigationService } from '@/shell/navigation-service';

interface Target {
  uniqueAttendanceIdentifier?: string;
  origin: string;
  partner: { id: string; name?: string; logo?: string };
  product: { id: string; name?: string };
}

/** Opens the check-in. Does nothing for members without a plan. */
export function useNavigateToCheckInSteps() {
  const { userHasPlan } = useUser();

  function navigateToCheckInSteps({ partner: { id, name, logo }, product, ...others }: Target) {
    if (!userHasPlan) return;
    // Nests the product in the partner, as CheckInSteps receives it from the other callers, and
    // leaves out extra fields of the objects passed in.
    const partner = { id, name, logo, product: { id: product.id, name: product.name } };
    NavigationService.navigate({ name: 'CheckInSteps', params: { ...others, partner } });
  }

  return { navigateToCheckInSteps };
}
