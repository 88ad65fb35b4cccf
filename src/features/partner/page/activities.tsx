/*
 * Shows a partner's activities as a horizontal row of tags, loaded by a query of its own, apart
 * from the rest of the page. Loading gives a skeleton, and an error or an empty list hides the
 * section. The trace for this section is stopped on success and on error alike, and a press on a
 * tag is only reported.
 */
import { use } from 'react';
import { Box, List, Skeleton, Tag, Text, waiting } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { os } from '@/platform/os';
import { useQuery } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { placeText } from '../shared/spoken-list';
import { SilentPress } from '../shared/track-click-event';
import { PARTNER_PAGE_TRACES, stopWithResult } from '../traces';
import { PartnerActivitiesDocument } from './documents.generated';
import { PartnerTrackerContextRef } from './tracker-context';

/**
 * Cached activities can be returned at once, but the network is asked as well, so the list follows
 * the server.
 */
function usePartnerActivities(id: string) {
  const trace = PARTNER_PAGE_TRACES.TO_ACTIVITIES_LOADED;
  return useQuery(PartnerActivitiesDocument, {
    variables: { id },
    fetchPolicy: 'cache-and-network',
    // A null partner is passed on too, so the trace ends even without a result.
    onCompleted: ({ partner }) => stopWithResult(trace, partner),
    // The section hides itself on an error, so this report is the only sign of it here.
    onError(error) {
      errorReports.captureException(error);
      stopWithResult(trace, undefined);
    },
  });
}

/**
 * Four tags of uneven width stand for the row. Together with their gaps they may be wider than a
 * narrow phone, and the overflow is cut off.
 */
function ActivitiesSkeleton() {
  return (
    <Box {...waiting()} ph="medium" pv="xlarge" overflow="hidden">
      <Skeleton type="text" variant="body1" width={100} mb="xxlarge" />
      <Box flexDirection="row" gap="medium">
        <Skeleton type="text" variant="h4" width={60} />
        <Skeleton type="text" variant="h4" width={80} />
        <Skeleton type="text" variant="h4" width={60} />
        <Skeleton type="text" variant="h4" width={100} />
      </Box>
    </Box>
  );
}

export function Activities({ partnerId }: { partnerId: string }) {
  const { t } = useTranslation(['partner_page', 'partner_activities'], { nsMode: 'fallback' });
  // The context carries a ref, so a changed record doesn't render the activities again.
  const recordRef = use(PartnerTrackerContextRef);
  const { data, loading, error } = usePartnerActivities(partnerId);
  // A missing answer, partner or list all become an empty array, which the check below treats as
  // nothing to show.
  const activities = data?.partner?.activities ?? [];

  if (loading) return <ActivitiesSkeleton />;
  if (error || activities.length === 0) return null;

  // Reads the record at the moment of the press, so it sends the latest one. The record is spread
  // last and would win over a field of the same name. Positions count from zero.
  const report = (activity: string, activity_position: number) =>
    trackEvent('partner_activities_selected', {
      activity,
      activity_position,
      ...recordRef?.current,
    });

  return (
    <Box pl="medium" pv="xlarge" bg="white">
      <Text.Body2 bold mb="xxlarge" accessibilityRole="header">
        {t('activities.label')}
      </Text.Body2>
      <List
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessible={os === 'android'}
        accessibilityRole="list"
        data={activities}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => {
          // Removes the namespace from the key: partner_activities.yoga is looked up as yoga in
          // the namespaces given above. The server's default text shows if there is no
          // translation, and the resulting name is also what the event reports.
          const name = t(item.translationKey.replace('partner_activities.', ''), item.defaultValue);
          return (
            <SilentPress onPress={() => report(name, index)}>
              <Tag.Informative
                variant="neutral"
                mh="xxxsmall"
                accessible
                accessibilityRole="text"
                accessibilityLabel={`${placeText(t, index, activities.length)}. ${name}`}
              >
                {name}
              </Tag.Informative>
            </SilentPress>
          );
        }}
      />
    </Box>
  );
}
