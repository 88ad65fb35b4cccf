/*
 * Puts the class schedule page together from two requests, one for the filters and one for the
 * partner's availability. Until both have succeeded the top is a shimmer, and the list is mounted
 * but told to hold back. Then the page shows either the header with the list or a message that
 * there are no classes. If a request fails, a modal appears over the page, and its retry repeats
 * only what failed.
 */
import { useEffect } from 'react';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { CLASS_SCHEDULE_TRACES } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { loadNamespaces, useTranslation } from '@/shell/i18n';
import { ModalErrorAlert, NoClassAvailableFeedback } from './alerts';
import { ClassScheduleHeader } from './header';
import { type ScheduleParams, useClassAvailability } from './queries';
import { ResultList } from './result-list';
import { ShimmerResultList, ShimmerTop } from './shimmers';
import { partnerAndPlan, usePageView } from './tracking';
import { useLoadFilters } from './use-filters';

/**
 * One list for both `prepare` and the screen, so that the texts loaded ahead are the ones the
 * screen uses.
 */
const NAMESPACES = ['class_schedule', 'explore_ux'] as const;

export const prepare = () => loadNamespaces(NAMESPACES);

interface ScheduleProps {
  params: ScheduleParams;
  areFiltersKnown: boolean;
  availability: ReturnType<typeof useClassAvailability>;
}

function Schedule({
  params,
  areFiltersKnown,
  availability: { data, loading, error },
}: ScheduleProps) {
  // An error counts as not ready, so a failed page keeps its shimmer under the modal.
  const isReady = areFiltersKnown && !loading && !error;

  // Ends the trace that covers the way from the partner page. It waits for readiness, so the
  // measured time includes both requests, and other renders don't stop the trace again.
  useEffect(() => {
    if (isReady)
      PerformanceTraces.stopTracing(CLASS_SCHEDULE_TRACES.PARTNER_PAGE_TO_CLASS_SCHEDULE);
  }, [isReady]);

  // An answer without data counts as no classes. Testing `isReady` first keeps that message from
  // showing up while the requests are still running.
  const hasNoClasses = isReady && !data?.exploreHasClassSchedule?.hasBookableClasses;
  // The three cases exclude each other in this order: a ready page without classes, a failed
  // availability request, and the list. The list is also mounted before the page is ready, and
  // `isHeldBack` tells it so.
  return (
    <Box flex={1} bg="white">
      {isReady ? (
        <GradientHeader
          headerComponent={
            <NavigationHeader
              background="transparent"
              title={params.partnerName}
              titleVariant="stamina"
              numberOfLines={1}
            />
          }
        />
      ) : (
        <ShimmerTop />
      )}
      {isReady && !hasNoClasses && <ClassScheduleHeader />}
      {hasNoClasses ? (
        <NoClassAvailableFeedback params={params} />
      ) : error ? (
        // The filters have failed. After "Try again" the list is mounted and loaded anew, because
        // its own request has probably failed too.
        <ShimmerResultList />
      ) : (
        <ResultList params={params} areFiltersKnown={areFiltersKnown} isHeldBack={!isReady} />
      )}
    </Box>
  );
}

function ClassSchedule({ route: { params } }: ScreenProps<'ClassSchedule'>) {
  useTranslation(NAMESPACES);
  const filters = useLoadFilters();
  const availability = useClassAvailability(params);
  // The filters come first, so if both requests have failed, theirs is the error shown.
  const failed = [filters, availability].filter(({ error }) => error);
  const error = failed[0]?.error;
  // Built from the failed queries only: if just the availability failed, the filters aren't
  // requested again.
  const refetch = () => Promise.all(failed.map((query) => query.refetch()));
  usePageView('PV_CLASS_SCHEDULE', partnerAndPlan(params));
  return (
    <>
      <Schedule params={params} areFiltersKnown={filters.areKnown} availability={availability} />
      {error && <ModalErrorAlert error={error} refetch={refetch} />}
    </>
  );
}

export default withNivraRebrandV3Theme(ClassSchedule);
