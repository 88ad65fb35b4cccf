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
  if (!isEnabled || variationKey !== 'variant_a') return undefined;
  return {
    selectedPlanId: selectedPlan?.id,
    partnerType: SENDABLE_KINDS.find((kind) => kind === entityType),
  };
}

/** Resets the search when a member without a plan leaves Explore. */
function useResetOnLeaving(userHasPlan: boolean) {
  const [isVisitor] = useState(!userHasPlan);
  const reset = useEffectEvent(useExploreFiltersOld().reset);
  useEffect(() => (isVisitor ? () => reset() : undefined), [isVisitor]);
}

interface PanelProps {
  onHide: () => void;
  onBack: () => void;
  children: ReactNode;
}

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
  const [inputText, setInputText] = useState(searchQuery);
  const [isAutoCompleteVisible, setAutoCompleteVisible] = useState(false);
  const isLeaving = useRef(false);

  const startWithKeyboardActive = validateActionDeeplinkKey({
    actionValue: action,
    deeplinkValue: DEEPLINK_ACTIONS_KEYS.OPEN_SEARCH_BAR,
  });
  useEffect(() => {
    if (action && startWithKeyboardActive) setAutoCompleteVisible(true);
  }, [action, startWithKeyboardActive]);
  useEffect(() => setInputText(searchQuery), [searchQuery]);
  useResetOnLeaving(userHasPlan);

  /** Takes the focus from the field, because the panel opens only when the field gets it. */
  function hideAutoComplete() {
    Keyboard.dismiss();
    setAutoCompleteVisible(false);
  }

  async function searchAutoComplete(text: string) {
    const next = await requestCompletions({ text, ...filters }).catch(() => undefined);
    if (next?.completions) trackEvent(listShownEvent(next, text));
  }

  function onChangeTextAutoComplete(text: string) {
    setInputText(text);
    if (text.length >= MIN_REQUEST_LENGTH && isAutoCompleteVisible) void searchAutoComplete(text);
    else resetCompletions();
  }

  function onSubmitSearchQuery(term: string, eventParams?: Attributes) {
    setInputText(term);
    submitSearch(term, eventParams);
    hideAutoComplete();
  }

  function onClose() {
    setInputText('');
    hideAutoComplete();
  }

  function closePanel() {
    setInputText(searchQuery);
    hideAutoComplete();
  }

  function onGoBack() {
    if (isAutoCompleteVisible) return closePanel();
    setInputText(searchQuery);
    leave();
  }

  /**
   * Goes back once. On iOS removing the screen also calls the header's back handler, which would go
   * back again.
   */
  function leave() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    navigation.goBack();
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
          onFocus={() => setAutoCompleteVisible(true)}
          onClear={resetCompletions}
          onGoBack={isAutoCompleteVisible || needsLeaveButton ? onGoBack : undefined}
        />
      </Box>
      {isAutoCompleteVisible && (
        <AnimatedAutoComplete onHide={hideAutoComplete} onBack={closePanel}>
          <AutoComplete
            items={getAutoCompleteItems(answer, recentlySearched, inputText)}
            inputText={inputText}
            autocompleteId={answer?.id}
            onSelect={(term, params) =>
              onSubmitSearchQuery(term, { ...params, autocomplete_query: inputText })
            }
            onRemoveRecent={removeSearchQuery}
            onClose={onClose}
          />
        </AnimatedAutoComplete>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, zIndex: 10001, backgroundColor: palette.white },
});
