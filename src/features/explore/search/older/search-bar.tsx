/*
 * Keeps the text being typed apart from the query that is searched, and turns it into suggestions,
 * submitted searches and a way back. One state value, `typed`, steers this: undefined means that
 * the panel is closed and the field mirrors the searched query, while a string, even an empty one,
 * means that it is open. Focus or a deeplink opens the panel, a change of text requests
 * completions or drops them, and a chosen row and the keyboard's submit share one path that
 * searches and then closes. Closing dismisses the keyboard, clears `typed` and drops the
 * completions together.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useBackPress, useCustomSafeAreaInsets } from '@/components/hooks';
import { palette } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { SearchHeader } from '../../location/search-header';
import { useOptimizelyExperiment } from '../../query/use-optimizely-experiment';
import { useNeedsLeaveButton } from '../../screen/leave-button';
import { useExploreParams, validateActionDeeplinkKey } from '../../screen/route';
import { DEEPLINK_ACTIONS_KEYS, EntityType } from '../../state/constants';
import { useExploreUser } from '../../state/data/member-and-plans';
import {
  useExploreEntityType,
  useExploreSearchQuery,
  useExploreSelectedPlan,
} from '../../state/hooks';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { type Attributes, useTrackEvent } from '../../tracking/use-track-event';
import { useRecentlySearched } from '../recent-searches';
import { LocalTrendsSearch } from '../trends/local-trends-search';
import { useLocalTrendsSearch } from '../trends/use-local-trends-search';
import { listShownEvent, MIN_REQUEST_LENGTH, useCompletions } from '../use-completions';
import { useSubmitSearch } from '../use-submit-search';
import { AutoComplete } from './auto-complete';
import { getAutoCompleteItems } from './list-items';

/**
 * Used for the bar's box and for the panel's top padding, so that the panel's content starts below
 * the bar. The bar stays visible because its zIndex of 10002 is above the panel's 10001.
 */
const BAR_HEIGHT = 80;
const SENDABLE_KINDS: EntityType[] = [EntityType.FACILITY, EntityType.PT, EntityType.APP];

/**
 * The plan and kind of result to which the suggestions are limited, if the experiment wants that.
 */
function useCompletionFilters() {
  const isEnabled = useConfig('enableExploreAutocompleteFilters');
  const { variationKey } = useOptimizelyExperiment({
    experimentName: 'enduser_add_planid_entitytype_autocomplete',
    customAttributes: { flow: 'explore' },
  });
  const { selectedPlan } = useExploreSelectedPlan();
  const entityType = useExploreEntityType();
  // Spreading undefined in searchAutoComplete adds nothing, so the request then carries no filter
  // fields.
  if (!isEnabled || variationKey !== 'variant_a') return undefined;
  // For an entity type outside SENDABLE_KINDS `find` gives undefined, so partnerType is left
  // undefined while the plan id is still passed on.
  return {
    selectedPlanId: selectedPlan?.id,
    partnerType: SENDABLE_KINDS.find((kind) => kind === entityType),
  };
}

/** Resets the search when a member without a plan leaves Explore. */
function useResetOnLeaving(userHasPlan: boolean) {
  // Fixed at the first render: a change of userHasPlan while the bar is mounted neither adds nor
  // cancels the reset.
  const [isVisitor] = useState(!userHasPlan);
  // Lets the cleanup call the reset without naming it as a dependency. As a dependency, a new
  // function identity would run the cleanup, and so the reset, while the member is still on the
  // screen.
  const reset = useEffectEvent(useExploreFiltersOld().reset);
  useEffect(() => (isVisitor ? () => reset() : undefined), [isVisitor]);
}

interface PanelProps {
  onHide: () => void;
  onBack: () => void;
  children: ReactNode;
}

/**
 * Mounted while the panel is open, so the back handler and the trends query start and end with it.
 */
function AnimatedAutoComplete({ onHide, onBack, children }: PanelProps) {
  // Registered when the panel opens, so that it gets the press before the map below.
  useBackPress(onBack);
  const { insets } = useCustomSafeAreaInsets();
  const { widget, loading } = useLocalTrendsSearch();
  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.panel, { paddingTop: insets.top + BAR_HEIGHT }]}
    >
      <LocalTrendsSearch widget={widget} loading={loading} hideAutoComplete={onHide} />
      {children}
    </Animated.View>
  );
}

/** The search field of Explore. While it is used, a panel with suggestions covers the screen. */
export function SearchBar() {
  const { t } = useTranslation('explore_ux');
  const navigation = useNavigation();
  const { trackEvent } = useTrackEvent();
  const { action } = useExploreParams();
  const { userHasPlan } = useExploreUser();
  const needsLeaveButton = useNeedsLeaveButton();
  const searchQuery = useExploreSearchQuery();
  const filters = useCompletionFilters();
  const submitSearch = useSubmitSearch();
  const { recentlySearched, removeSearchQuery } = useRecentlySearched();
  const { answer, requestCompletions, resetCompletions } = useCompletions();
  /** What the member types while the panel is open. Otherwise the field shows what is searched. */
  const [typed, setTyped] = useState<string>();
  // `??` and not `||`, because an emptied field is still being typed in: with searchQuery 'yoga'
  // and typed '' the field shows '', not 'yoga'.
  const inputText = typed ?? searchQuery;
  const isAutoCompleteVisible = typed !== undefined;
  const [shownQuery, setShownQuery] = useState(searchQuery);
  // Adjusts the state during render when the searched query changes from elsewhere. shownQuery has
  // to be updated here, since otherwise the condition would hold again on the next render and
  // loop. An open panel takes over the new query; a closed one keeps `typed` undefined and so
  // stays closed.
  if (shownQuery !== searchQuery) {
    setShownQuery(searchQuery);
    if (isAutoCompleteVisible) setTyped(searchQuery);
  }
  // A ref and not state, because the nested call that it stops can come before another render.
  const isLeaving = useRef(false);

  const startWithKeyboardActive = validateActionDeeplinkKey({
    actionValue: action,
    deeplinkValue: DEEPLINK_ACTIONS_KEYS.OPEN_SEARCH_BAR,
  });
  // Reads the current query and panel state when the link is handled, so the effect below reruns
  // just when the action or its check changes.
  const openByLink = useEffectEvent(openPanel);
  useEffect(() => {
    if (action && startWithKeyboardActive) openByLink();
  }, [action, startWithKeyboardActive]);
  useResetOnLeaving(userHasPlan);

  function openPanel() {
    // Another focus while the panel is open must not replace the typed text with the searched
    // query.
    if (isAutoCompleteVisible) return;
    setTyped(searchQuery);
    if (searchQuery) void searchAutoComplete(searchQuery);
  }

  /** Takes the focus from the field, because the panel opens only when the field gets it. */
  function hideAutoComplete() {
    Keyboard.dismiss();
    setTyped(undefined);
    // Also raises the request counter in useCompletions, so an answer still on its way cannot fill
    // the list after closing.
    resetCompletions();
  }

  // Callers don't wait for this, so a failed request is turned into undefined here instead of
  // becoming an unhandled rejection. A request overtaken by a newer one gives undefined too, and
  // neither is tracked. An empty list is tracked, with a total of 0.
  async function searchAutoComplete(text: string) {
    const next = await requestCompletions({ text, ...filters }).catch(() => undefined);
    if (next?.completions) trackEvent(listShownEvent(next, text));
  }

  function onChangeTextAutoComplete(text: string) {
    // Clearing the closed field must not open the panel.
    if (!isAutoCompleteVisible) return;
    setTyped(text);
    // With a minimum of 1, just the empty text takes the other branch, which removes the old
    // suggestions and outdates pending requests.
    if (text.length >= MIN_REQUEST_LENGTH) void searchAutoComplete(text);
    else resetCompletions();
  }

  // Once `typed` is cleared the field falls back to searchQuery, which submitSearch has set to the
  // same term.
  function onSubmitSearchQuery(term: string, eventParams?: Attributes) {
    submitSearch(term, eventParams);
    hideAutoComplete();
  }

  // With the panel open the first press closes it, and the next one leaves the screen.
  function onGoBack() {
    if (isAutoCompleteVisible) hideAutoComplete();
    else leave();
  }

  /**
   * Goes back once. On iOS removing the screen also calls the header's back handler, which would go
   * back again.
   */
  function leave() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    navigation.goBack();
    // The guard covers just the goBack call itself. Clearing it lets a later press work if the
    // screen is still there.
    isLeaving.current = false;
  }

  return (
    <>
      <Box
        testID="search-bar-container"
        height={BAR_HEIGHT}
        justifyContent="center"
        ph="medium"
        zIndex={10002}
        accessible={os === 'android'}
        accessibilityLabel={t('accessibility.item_title')}
        accessibilityRole="header"
      >
        <SearchHeader
          accessibilityLabel="accessibility.item_title"
          placeholder="search_bar.placeholder"
          inputValue={inputText}
          focusOnClear={false}
          dismissKeyboardOnClear
          startWithKeyboardActive={startWithKeyboardActive}
          onChangeText={onChangeTextAutoComplete}
          onSubmitEditing={(term) => onSubmitSearchQuery(term)}
          onFocus={openPanel}
          onClear={resetCompletions}
          onGoBack={isAutoCompleteVisible || needsLeaveButton ? onGoBack : undefined}
        />
      </Box>
      {isAutoCompleteVisible && (
        <AnimatedAutoComplete onHide={hideAutoComplete} onBack={hideAutoComplete}>
          <AutoComplete
            items={getAutoCompleteItems(answer, recentlySearched, inputText)}
            inputText={inputText}
            autocompleteId={answer?.id}
            onSelect={(term, params) =>
              onSubmitSearchQuery(term, { ...params, autocomplete_query: inputText })
            }
            onRemoveRecent={removeSearchQuery}
            onClose={hideAutoComplete}
          />
        </AnimatedAutoComplete>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, zIndex: 10001, backgroundColor: palette.white },
});
