/*
 * Shows the answer of the search as a list and a map, with the alerts for no results and for
 * errors beside them. `Content` reads the shared search once and hands the same `exploreWidgets`
 * to the list and the not-found alert, so both agree on what is loading. Effects carry parts of
 * the answer onward: the formatted radius goes to the store, and the events and the opening of the
 * map go to tracking. What a screen reader may reach depends on the state of the search.
 */
import { useEffect } from 'react';
import { accessibilityKinds, useAccessibility, useAutoRefresh } from '@/components/hooks';
import { LikelyNext } from '@/components/stack';
import { Box } from '@/design-system/kit';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch, useAppSelector, useConfig } from '@/store';
import { ModalErrorAlert, ModalNotFoundAlert } from '../alerts/modal-alerts';
import { Calendar } from '../filters/calendar/calendar';
import { ModalSearchMap } from '../map/modal-search-map';
import type { Widget } from '../query/types';
import { useExploreWidgets } from '../query/use-explore-widgets';
import { WIDGET_IDS } from '../results/widget-ids';
import { EntityType, OriginType } from '../state/constants';
import { useExploreUser } from '../state/data/member-and-plans';
import { getSelectedEntity } from '../state/filter-model/selectors';
import {
  useExploreEntityType,
  useExploreOrigin,
  useExploreRadius,
  useExploreReady,
  useExploreSelectedPlan,
} from '../state/hooks';
import { setRadiusFormatted } from '../state/small-slices';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { PageFacts } from '../widgets/list/page-facts';
import { WidgetsListScreen } from '../widgets/list/widgets-list-screen';

/**
 * Only a list with a private session result is announced with a total; other lists are announced
 * by the plan alone.
 */
function useListLabel(widgets: readonly Widget[], plan = '') {
  const { t } = useTranslation('explore_ux');
  if (!widgets.some(({ id }) => id === WIDGET_IDS.PRIVATE_SESSION_RESULT)) {
    return t('accessibility.membership.items_list', { plan });
  }
  // Counts over all widgets, not just the one with the sessions. Items of another type, or with no
  // type, are left out: two widgets with 3 and 2 default items and one banner give 5.
  const total = widgets
    .flatMap(({ widgetItems }) => widgetItems)
    .filter((item) => 'type' in item && item.type === 'DEFAULT_RESULT_LIST_ITEM').length;
  return t('accessibility.result_list.results_title', { plan, total });
}

/** The results in the list and on the map, or a message if there are none. */
export function Content() {
  const dispatch = useAppDispatch();
  const { trackEvent } = useTrackEvent();
  const { userHasPlan, userPlanName } = useExploreUser();
  const isScreenReaderOn = useAccessibility(accessibilityKinds.screenReader);
  const isMapActive = useExploreOrigin() === OriginType.MAP;

  const answer = useExploreWidgets();
  useAutoRefresh(answer.query);
  // Shown as loading too while the position is awaited, which may take seconds.
  const isReady = useExploreReady();
  // Only `loading` is overridden. Widgets that are already there stay in the object, so its
  // readers have to check `loading` and not just whether the list is empty.
  const exploreWidgets = isReady ? answer : { ...answer, loading: true };
  const { widgets, metadata, events, loading, error } = exploreWidgets;

  const useFiltersV2 = useConfig('enableExploreFiltersV2');
  const selectedEntity = useAppSelector(getSelectedEntity);
  const entityType = useExploreEntityType();
  // The two versions of the filters keep the chosen kind in different places, so the date row has
  // to ask the one that is in use.
  const hasDateFilter = useFiltersV2 ? selectedEntity === 'class' : entityType === EntityType.SLOT;

  // Widgets are exposed once they have settled without an error. Without widgets, the list is
  // exposed while loading, and after that only if no screen reader is on. Example: a search that
  // ends empty with a screen reader running gives `false || !true`, so the list is hidden and the
  // reader meets the alert beside it.
  const isExposed = widgets.length > 0 ? !error && !loading : loading || !isScreenReaderOn;
  const { selectedPlan } = useExploreSelectedPlan();
  const label = useListLabel(widgets, userPlanName ?? selectedPlan?.title);

  const radiusFormatted = metadata.searchRadius?.formattedValue;
  // Used only as a dependency of the effect below. When the radius goes away and comes back, the
  // effect writes the text again, even if `radiusFormatted` is the same as before.
  const isRadiusShown = Boolean(useExploreRadius());
  // Runs also when the text was cleared by choosing another place, whose answer may be cached
  // already.
  useEffect(() => {
    // An answer without a radius text leaves the one in the store as it is.
    if (radiusFormatted) dispatch(setRadiusFormatted({ radiusFormatted }));
  }, [radiusFormatted, isRadiusShown, dispatch]);
  useEffect(() => {
    // `events` must keep its identity between renders. A new array each time, even with the same
    // names, would send every event again.
    for (const name of events) trackEvent({ name });
  }, [events, trackEvent]);
  useEffect(() => {
    // Sent when the map opens, and also on mount if it is open already. Going back to the list
    // sends nothing.
    if (isMapActive) trackEvent({ name: TRACK_EVENT.SHOW_RESULT_MAP, coreArgs: { isMapActive } });
  }, [isMapActive, trackEvent]);

  return (
    <>
      {hasDateFilter && !isMapActive && <Calendar useFiltersV2={useFiltersV2} />}
      <ModalSearchMap isMapActive={isMapActive} visibleWidgets={widgets} />
      <Box flex={1}>
        <Box
          flex={1}
          testID="content-container"
          role="group"
          accessibilityLabel={label}
          accessible={os === 'android' && isExposed}
          importantForAccessibility={isExposed ? 'yes' : 'no'}
          accessibilityElementsHidden={!isExposed}
        >
          <PageFacts>
            <WidgetsListScreen
              exploreWidgets={exploreWidgets}
              trackEvent={trackEvent}
              isMapActive={isMapActive}
              userHasPlan={userHasPlan}
              hasDateFilter={hasDateFilter}
            />
          </PageFacts>
        </Box>
        {/* Outside the list, which is hidden from screen readers when one of these alerts shows. */}
        <ModalNotFoundAlert exploreWidgets={exploreWidgets} isMapActive={isMapActive} />
        <ModalErrorAlert error={isMapActive ? undefined : error} request="exploreWidgets" />
      </Box>
      {widgets.length > 0 && <LikelyNext screens={['PartnerPage']} />}
    </>
  );
}
