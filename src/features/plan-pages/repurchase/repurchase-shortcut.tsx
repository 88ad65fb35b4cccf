import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { accessibilityKinds, useAccessibility, useWhen } from '@/components/hooks';
import { useLazyQuery } from '@/session/graphql';
import { StorageKeysDictionary } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import { useStorage } from '@/shell/storage';
import { useConfig } from '@/store';
import { GetRepurchasablePlanDocument } from './documents.generated';
import { RepurchaseBottomSheet } from './repurchase-bottom-sheet';

/** Whether the last check is long enough ago. An invalid date counts as none. */
function isCheckDue(lastCheck: string | null | undefined, days: number, now = new Date()) {
  return !lastCheck || !(differenceInCalendarDays(now, new Date(lastCheck)) < days);
}

/** Offers a former subscriber the old plan again, every few days. */
function Shortcut() {
  // Loads the sheet's texts ahead, so that the page doesn't return to its loading view.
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

const owner = { teamOwner: OWNERS.Activation, journey: JOURNEYS.RepurchaseShortcut };

export const RepurchaseShortcut = () => (
  <WhatCanBeDrawn owner={owner}>
    <Shortcut />
  </WhatCanBeDrawn>
);
