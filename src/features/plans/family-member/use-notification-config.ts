/*
 * Reads whether the invitation should show, and updates the notification on the server. The
 * reading hook returns the configuration with the query's refetch; the updating one leaves only a
 * breadcrumb of how it went.
 */
import { errorReports } from '@/platform/error-reports';
import { useMutation, useQuery } from '@/session/graphql';
import { useUser } from '@/session/user-provider';
import {
  NotificationConfigDocument,
  UpdateFamilyMemberNotificationDocument,
} from './documents.generated';
import type { Journey } from './values';

interface NoticeConfig {
  showNotification: boolean;
  actionRedirectURLId?: string | null;
}

/**
 * Stands in for a skipped, pending or failed query as well as for an error answer.
 */
const noNotice: NoticeConfig = { showNotification: false };

export function useFamilyMemberNotificationConfig({
  skip,
  journey,
}: {
  skip: boolean;
  journey: Journey;
}) {
  // Only the first company association counts; without one `clientId` is undefined and drops out
  // of the JSON.
  const clientId = useUser().user?.companyAssociations?.[0]?.clientId ?? undefined;
  const { data, refetch } = useQuery(NotificationConfigDocument, {
    variables: { journey, input: { clientId } },
    skip,
  });
  // `skip` is tested again so that an answer received earlier can't keep the invitation showing.
  const answer = skip ? undefined : data?.notificationConfig;
  const config: NoticeConfig =
    answer?.__typename === 'NotificationConfigResponse' ? answer : noNotice;
  return [config, refetch] as const;
}

function note(level: 'info' | 'error', message: string) {
  errorReports.addBreadcrumb({
    category: 'family-member-notification-after-booking',
    message,
    level,
  });
}

export function useUpdateFamilyMemberNotification() {
  const [update] = useMutation(UpdateFamilyMemberNotificationDocument);
  return {
    updateNotification: async () => {
      const { error } = await update();
      if (error)
        note('error', `Fail to update family member notification with the error: ${error}`);
      else note('info', 'Family member notification updated!');
    },
  };
}
