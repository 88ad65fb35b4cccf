import { USAGE_STATEMENT_ID, useUsageStatement } from '@/features/onboarding';
import { useFamilyMemberDot } from '@/features/plans';

/** Whether there is something new behind the Profile tab, which then has a dot. */
export function useProfileDot() {
  const hasFamilyMember = useFamilyMemberDot('profile');
  const { showIndicator: hasUsageStatement } = useUsageStatement();

  const features = [
    ...(hasFamilyMember ? ['family_member'] : []),
    ...(hasUsageStatement ? [USAGE_STATEMENT_ID] : []),
  ];
  return { red_dot_feature: features.join(','), red_dot_notification: features.length > 0 };
}
