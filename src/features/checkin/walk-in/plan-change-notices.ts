/*
 * Turns the plan-change notices that come with a successful check-in into local notifications.
 * `handleNotification` drops the products the member has muted and starts `schedule`, which plans
 * the rest one after another. Each notification carries everything the ChangePlansFeedback screen
 * needs, already translated and packed as a JSON string.
 */
import { AsyncStorageKeys, type Task, useAsyncStorage } from '@/components/hooks';
import { NOTIFICATION_CHANNEL_IDS } from '@/features/notifications';
import { errorReports } from '@/platform/error-reports';
import { AlarmPermission } from '@/platform/exact-alarms';
import { type LocalNotification, localNotifications } from '@/platform/local-notifications';
import { toDeviceTime } from '@/shell/dates';
import { type Translate, useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import type { CheckInNotificationFragment as Notice } from '../core/documents.generated';
import { wordsOf } from '../core/server-records';
import type { CheckInWalkIn } from '../state/context';

/** Translated now, because the notification shows while the app isn't running. */
function notificationOf(
  { transactionUid, productId, notification, feedback }: Notice,
  t: Translate,
): LocalNotification {
  const { action, route, label } = feedback.primaryAction;
  // ChangePlansFeedback reads `title`, `message`, `button`, `productId` and
  // `dontShowThisAgainLabel` from its route params by these names, so both places must change
  // together.
  const params = {
    feedbackType: feedback.feedbackType,
    title: wordsOf(t, feedback.title),
    message: wordsOf(t, feedback.message),
    button: { action, route, label: wordsOf(t, label) },
    productId,
    dontShowThisAgainLabel: wordsOf(t, feedback.secondaryAction?.label),
  };
  // The id joins visit and product: transaction T1 with product P2 gives `plan-change-T1-P2`, so
  // two products of one visit don't share an id.
  return {
    id: `plan-change-${transactionUid}-${productId}`,
    title: wordsOf(t, notification.title),
    body: wordsOf(t, notification.message),
    channelId: NOTIFICATION_CHANNEL_IDS.brazeChannel,
    data: { id: transactionUid, screen: 'ChangePlansFeedback', params: JSON.stringify(params) },
  };
}

async function schedule(notices: readonly Notice[], t: Translate, task: Task) {
  if (!(await AlarmPermission.checkAlarmPermission()))
    await AlarmPermission.requestAlarmPermission();
  for (const notice of notices) {
    // Checked before each notice, because the session may end during the waits and the remaining
    // notices would belong to a member who has signed out.
    if (!task.isSameSession()) return;
    await localNotifications.schedule(
      notificationOf(notice, t),
      toDeviceTime(Date.parse(notice.time)),
    );
  }
}

/** Schedules a notification that the partner just visited is leaving the member's plan. */
export function useNotification() {
  const { t } = useTranslation('attendance');
  // ChangePlansFeedback adds products to this stored list when the member asks not to be shown the
  // message again.
  const [muted] = useAsyncStorage(AsyncStorageKeys.SKIP_CHANGE_PLAN_PRODUCTS);

  function handleNotification({ checkInNotifications: notices }: CheckInWalkIn, task: Task) {
    if (!notices?.[0] || !task.isSameSession()) return;
    const wanted = notices.filter(({ productId }) => !muted.includes(productId));
    // Not awaited, so neither the permission request nor a failure holds up the check-in. The
    // event below uses the unfiltered list and is sent even when every product is muted.
    schedule(wanted, t, task).catch((error) => errorReports.captureException(error));
    trackEvent('scheduled_association_change_checked', {
      product_id: notices[0].productId,
      date: new Date().toISOString(),
    });
  }

  return { handleNotification };
}
