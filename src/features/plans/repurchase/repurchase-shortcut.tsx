import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { JOURNEYS, OWNERS, withErrorBoundary } from '@/components/error-boundary';
import { accessibilityKinds, useAccessibility, useWhen } from '@/components/hooks';
import { useLazyQuery } from '@/session/graphql';
import { StorageKeysDictionary } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { useStorage } from '@/shell/storage';
import { useConfig } from '@/store';
import { GetRepurchasablePlanDocument } from './documents.generated';
import { RepurchaseBottomSheet } from './repurchase-bottom-sheet';

/** A date that cannot be read counts as none. */
function isCheckDue(lastCheck: string | null | undefined, days: number, now = new Date()) {
  return !lastCheck || !(differenceInCalendarDays(now, new Date(lastCheck)) < days);
}

/** Every few days, offers a former subscriber the old plan again. */
function Shortcut() {
  // The sheet's texts are there before it is, so that the page never returns to its loading view.
  useTranslation('plan_management_app');
  const [lastCheck, setLastCheck] = useStorage(
    StorageKeysDictionary.REPURCHASE_SHORTCUT_LAST_VIEW_DATE,
  );
  const isDue = isCheckDue(lastCheck, useConfig('repurchaseShortcutDaysOfInterval'));
  const hasScreenReader = useAccessibility(accessibilityKinds.screenReader);
  const [ask, { data }] = useLazyQuery(GetRepurchasablePlanDocument, {
    onCompleted: () => setLastCheck(new Date().toString()),
  });

  useWhen(isDue, () => ask());

  const plan = data?.repurchasablePlan;
  if (!plan || hasScreenReader) return null;
  return (
    <RepurchaseBottomSheet planId={plan.id} planName={plan.name} userName={data.user?.firstName} />
  );
}

export const RepurchaseShortcut = withErrorBoundary(Shortcut, {
  teamOwner: OWNERS.Activation,
  journey: JOURNEYS.RepurchaseShortcut,
});
