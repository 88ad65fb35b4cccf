import { useClaimFeedback } from '@/features/onboarding';
import { useClaimsFamilyMemberStatus } from './family-member-status';
import { usePendingPaymentMethodClaim } from './pending-payment';
import { useClaimsOnAttendanceOpen } from './use-claims-on-attendance-open';

/** Opens over the tab whatever is due. Each mount starts its checks anew. */
export function NotificationCenter(): null {
  const { pendingPaymentMethodVerification } = usePendingPaymentMethodClaim();
  useClaimFeedback({ onNoClaim: pendingPaymentMethodVerification });
  useClaimsOnAttendanceOpen();
  useClaimsFamilyMemberStatus();
  return null;
}
