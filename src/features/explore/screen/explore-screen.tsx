/*
 * Opens Explore in two stages. First the combined preload and the filters are loaded, with a
 * shimmer meanwhile and a failure view if either fails. Only then is `ExploreSearchProvider`
 * mounted, which runs the search once for the header, content and footer below it. Around this,
 * hooks track the page view, end the trace of the way back from a partner page, announce the
 * screen and refetch the preload if a deep link asks for it. The exported screen adds the theme,
 * the gesture root and the app-opening trace.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useAnnouncement, useAutoRefresh, useWhileOffline } from '@/components/hooks';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import { GestureRoot } from '@/platform/gestures';
import { os } from '@/platform/os';
import { useScreenStep } from '@/platform/screen-focus';
import { useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { OpenAppTraces, PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { GlobalSnackbar } from '../alerts/global-snackbar';
import { ModalErrorAlert } from '../alerts/modal-alerts';
import { useLoadExploreFilters } from '../filters/loading/use-load-explore-filters';
import { FloatingMapButton, Footer } from '../header/footer';
import { GradientHeader, Header } from '../header/header';
import { LocationBarProvider } from '../header/location-bar-provider';
import { ExploreSearchProvider } from '../query/use-explore-widgets';
import { SearchBarNavigation } from '../search/newer/search-bar-navigation';
import { SearchBar } from '../search/older/search-bar';
import { DEEPLINK_ACTIONS_KEYS } from '../state/constants';
import { useExploreUser } from '../state/data/member-and-plans';
import { useExploreOrigin, useExploreSearchQuery } from '../state/hooks';
import { useExploreFiltersConfigOld } from '../state/older/filters-config';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { Content } from './content';
import { CombineQueriesDocument } from './documents.generated';
import { InitialState } from './initial-state';
import { LeaveButton, useNeedsLeaveButton } from './leave-button';
import { useExploreParams, validateActionDeeplinkKey } from './route';
import { Shimmer } from './shimmer';
import { Tracker } from './tracker';

/**
 * The namespaces of the whole screen, loaded at once, so that no part sends it back to its loading
 * view.
 */
export const NAMESPACES = [
  'explore_ux',
  'class_schedule',
  'plan_management_app',
  'partner_activities',
  'booking',
] as const;

/**
 * Activities are requested only if the route carries some; otherwise `withActivities` is false and
 * the query leaves out their fragment. The parts of the screen that run these queries themselves
 * can then read from the cache.
 */
function useRequiredPreloads() {
  const { activities } = useExploreParams();
  const { includeFilters } = useExploreFiltersConfigOld();
  return useQuery(CombineQueriesDocument, {
    variables: { includeFilters, withActivities: Boolean(activities) },
  });
}

/**
 * Counts one page view per navigation, not per render.
 */
function usePageViewTracker() {
  const { origin, navigatedAt } = useExploreParams();
  const navigation = useNavigation();
  const { trackEvent } = useTrackEvent();
  // An effect event, so it reads the latest `origin` without depending on it: a change of origin
  // alone sends no second page view.
  const track = useEffectEvent(() => {
    // The screen can stay mounted under another one. A page view then would count a page the
    // member doesn't see.
    if (!navigation.isFocused()) return;
    trackEvent({ name: TRACK_EVENT.PV_EXPLORE_INITIAL_PAGE, args: { label: origin ?? '' } });
  });
  // `navigatedAt` is the trigger. Opening the screen again with the same parameters but a new time
  // counts again.
  useEffect(() => track(), [navigatedAt]);
}

/**
 * Waits for the next animation frame, so that the trace includes the work done before it. The
 * returned function cancels the frame if the screen loses focus first. Being declared outside the
 * component, it keeps its identity, which `useFocusEffect` needs so as not to run it again on each
 * render.
 */
function endTransitionTrace() {
  const frame = requestAnimationFrame(() =>
    PerformanceTraces.stopTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_FROM_PP),
  );
  return () => cancelAnimationFrame(frame);
}

/**
 * Renders nothing until there is a user, so the header, content and footer below can count on one
 * being loaded.
 */
function ExploreProvider({ children }: { children: ReactNode }) {
  return useExploreUser().user ? <LocationBarProvider>{children}</LocationBarProvider> : null;
}

/**
 * `refresh` is optional because the filters have none to pass; the combined preload passes both
 * `refresh` and `refetch`.
 */
interface FailedToOpenProps extends ComponentProps<typeof ModalErrorAlert> {
  refresh?: () => unknown;
}

/**
 * Replaces the whole screen, header included, so it has to bring its own button to leave and its
 * own safe area.
 */
function FailedToOpen({ refresh, ...failure }: FailedToOpenProps) {
  const needsLeaveButton = useNeedsLeaveButton();
  // Only network errors and timeouts are handed to the offline hook. For any other error the alert
  // is what remains.
  useWhileOffline(isNetworkErrorOrTimeout(failure.error), { refresh, reload: failure.refetch });
  return (
    <SafeAreaView insets={{ top: true }}>
      {needsLeaveButton && (
        <Box alignItems="flex-start" pt="small" ph="medium">
          <LeaveButton />
        </Box>
      )}
      <Box flex={1}>
        <ModalErrorAlert {...failure} />
      </Box>
    </SafeAreaView>
  );
}

/**
 * All hooks stand above the early returns, since React needs the same hooks in the same order on
 * each render. A new one belongs there too, or inside a component that is mounted further down.
 */
function Explore() {
  const { t } = useTranslation(NAMESPACES);
  const filters = useLoadExploreFilters();
  const hasSearchScreen = useConfig('enableNewExploreSearch');
  const { action } = useExploreParams();
  const preload = useRequiredPreloads();
  useAutoRefresh(preload);
  usePageViewTracker();
  // After a search, the keyboard goes on at its results, and with the map open on the map.
  useScreenStep(`${useExploreOrigin()} ${useExploreSearchQuery()}`);

  // Reads `action` and `preload` as they are at the time of the call, so the effect below can
  // depend on `action` alone. With `preload` as a dependency, a finished refetch could start the
  // next one.
  const refetchIfAsked = useEffectEvent(() => {
    const deeplinkValue = DEEPLINK_ACTIONS_KEYS.REFETCH_USER;
    if (validateActionDeeplinkKey({ actionValue: action, deeplinkValue })) void preload.refetch();
  });
  useEffect(() => refetchIfAsked(), [action]);
  useAnnouncement(t('accessibility.title_screen'), action);
  useFocusEffect(endTransitionTrace);

  // Waits for both requests before it looks at either error, so a failure view doesn't show while
  // the other request is still on its way.
  if (preload.loading || filters.loading) return <Shimmer />;
  // If both have failed, the preload's failure is shown, and the one of the filters only after the
  // preload has succeeded.
  if (preload.error) {
    const { error, refetch, refresh } = preload;
    return <FailedToOpen {...{ error, refetch, refresh }} request="combineQueries" />;
  }
  if (filters.error) {
    return (
      <FailedToOpen error={filters.error} refetch={filters.refetch} request="exploreFiltersV2" />
    );
  }

  // The provider sits below the early returns, so the search doesn't start before the preload and
  // the filters are there. `InitialState` and `Tracker` are outside `ExploreProvider` and are
  // therefore mounted even without a user, but inside the search provider, whose results they can
  // read.
  return (
    <ExploreSearchProvider>
      <KeyboardAvoidingView enabled={os === 'android'} style={styles.fill}>
        <ExploreProvider>
          <SafeAreaView insets={{ top: true }}>
            <GradientHeader />
            {hasSearchScreen ? <SearchBarNavigation /> : <SearchBar />}
            <Header />
            <Box flex={1} overflow="hidden">
              <Content />
              <FloatingMapButton />
            </Box>
            <Footer />
          </SafeAreaView>
        </ExploreProvider>
        <GlobalSnackbar />
      </KeyboardAvoidingView>
      <InitialState />
      <Tracker />
    </ExploreSearchProvider>
  );
}

function RenderExploreWithTraces() {
  return (
    <GestureRoot>
      <Box flex={1} bg="white" overflow="hidden">
        <Explore />
      </Box>
      <OpenAppTraces screen="Explore" />
    </GestureRoot>
  );
}

/**
 * The theme wraps the outermost component, so that the shimmer and the failure view get it too.
 */
export const ExploreScreen = withNivraRebrandV3Theme(RenderExploreWithTraces);

/**
 * Declared after the components that use it, which works because they read it only when they
 * render, after the module has been evaluated.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
