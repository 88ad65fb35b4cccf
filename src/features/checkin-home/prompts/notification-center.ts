import { useClaimFeedback } from '@/features/onboarding';
import { useClaimsFamilyMemberStatus } from './family-member-status';
import { usePendingPaymentMethodClaim } from './pending-payment';
import { useClaimsOnAttendanceOpen } from './use-claims-on-attendance-open';

/** Opens the prompts that are due over the tab. Each mount checks for them again. */
export function NotificationCenter(): null {
  const { pendingPaymentMethodVerification } = usePendingPaymentMethodClaim();
  useClaimFeedback({ onNoClaim: pendingPaymentMethodVerification });
  useClaimsOnAttendanceOpen();
  useClaimsFamilyMemberStatus();
  return null;
}
