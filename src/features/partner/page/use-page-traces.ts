/*
 * Measures how fast the partner page shows its parts. The traces are started each time the page
 * gains focus, the first-content one is handed on together with the query's result, and the page's
 * own traces are stopped at unmount. A visit that comes from explore also ends the explore
 * transition trace once the screen has opened.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useOnFocus } from '@/components/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { onOpened } from '@/platform/screen-transition';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useFirstContentTrace } from '../shared/use-first-content-trace';
import { PARTNER_PAGE_TRACES } from '../traces';

// Measurements that end in the class schedule continue when the page closes; `own` are the others.
const { TO_PARTNER_PAGE_SCHEDULE, TO_PARTNER_PAGE_CHANGE_DAY: _, ...own } = PARTNER_PAGE_TRACES;

function startTracings(): undefined {
  PerformanceTraces.startTracing(own.TO_FIRST_CONTENT);
  PerformanceTraces.startTracing(own.TO_CAROUSEL_PHOTO_LOADED);
  PerformanceTraces.startTracing(own.TO_ACTIVITIES_LOADED);
  PerformanceTraces.startTracing(TO_PARTNER_PAGE_SCHEDULE);
}

export function usePageTraces(result: { data: unknown; error: unknown }, isFromExplore: boolean) {
  const navigation = useNavigation<ScreenProps<'PartnerPage'>['navigation']>();

  useEffect(() => {
    if (!isFromExplore) return;
    return onOpened(navigation, () =>
      PerformanceTraces.stopTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_TO_PP),
    );
  }, [navigation, isFromExplore]);

  useOnFocus(startTracings);
  useFirstContentTrace(own.TO_FIRST_CONTENT, result);
  // The empty dependency list ties this cleanup to unmounting, so a rerender or a mere loss of
  // focus does not stop the traces.
  useEffect(() => () => PerformanceTraces.stopTraces(Object.values(own)), []);
}
