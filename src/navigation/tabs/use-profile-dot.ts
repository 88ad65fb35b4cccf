import { USAGE_STATEMENT_ID, useUsageStatement } from '@/features/onboarding';
import { fmShowFamilyMemberDot, setVariables, store, useAppSelector } from '@/navigation/store';
import { set, useStorage } from '@/shell/storage';
import { StorageKeysDictionary } from '@/shell/tables';

const { FM_DOT_NOTIFICATION_PROFILE } = StorageKeysDictionary;

/** What is new behind the Profile tab. */
export function useProfileDot() {
  const { profile } = useAppSelector(fmShowFamilyMemberDot);
  const [seen] = useStorage(FM_DOT_NOTIFICATION_PROFILE);
  const { showIndicator: hasUsageStatement } = useUsageStatement();

  const features = [
    ...(profile && seen !== 'true' ? ['family_member'] : []),
    ...(hasUsageStatement ? [USAGE_STATEMENT_ID] : []),
  ];
  return { red_dot_feature: features.join(','), red_dot_notification: features.length > 0 };
}

/** The family-member dot is gone for good once the member has followed it. */
export function markProfileDotSeen() {
  const dots = fmShowFamilyMemberDot(store.getState());
  store.dispatch(setVariables({ familyMemberDotNotification: { ...dots, profile: false } }));
  set(FM_DOT_NOTIFICATION_PROFILE, 'true');
}
