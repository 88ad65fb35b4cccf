/*
 * Lets the member search the activities, tick some and confirm them. The typed text goes into
 * `search` at once and, trimmed, into `transitionSearch` a moment later, and the list is filtered
 * by the second. Ticks change a local copy of the selection, which reaches the parent through
 * `confirm` alone. A text without matches can be added as a custom activity, which confirms and
 * closes in one step.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { Box, Button, Divider, Text } from '@/design-system/kit';
import { SearchHeader } from '@/features/explore';
import { FlashList } from '@/platform/flash-list';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store';
import { type ActivityTag, getUniqueTags, hasTag, keyOf, nameOf, toggled } from '../tags';
import { useActivitiesPageView } from '../tracking';
import type { ActivitiesSearchProps } from './activities-search';
import { proximitySearch } from './matching';
import {
  ActivitiesSearchEmptyState,
  ActivitiesSearchItem,
  ActivitiesSearchLoading,
  Separator,
} from './rows';

/** The longest name that the service accepts. */
const LONGEST_ACTIVITY = 100;
/**
 * Switches off FlashList's holding of the visible rows in place when the data changes, which could
 * leave new matches out of sight above.
 */
const FOLLOW_THE_TOP = { disabled: true };

/**
 * The matching activities. They are computed after the page has opened, and after each typed
 * character has shown.
 */
function useDisplayActivities({ activityTagsQuery, customActivities }: ActivitiesSearchProps) {
  const { t } = useTranslation('partner_activities');
  const config = useConfig('configRatingActivitiesSearchAlgo');
  const [search, setSearch] = useState('');
  const [transitionSearch, setTransitionSearch] = useState('');
  // The initial value makes the first render see null even when the tags are cached. The page
  // therefore opens with the skeleton, and the tags follow in a later render.
  const known = useDeferredValue(activityTagsQuery.data?.allActivitiesTags ?? null, null);

  // Updated in a timer and not as a deferred value: React renders those in steps, and the list
  // throws if it gets shorter between measuring a row and drawing it.
  useEffect(() => {
    // Without a delay the timer fires in a later turn, after the input has been updated. The
    // cleanup drops a pending update when another character follows.
    const timer = setTimeout(() => setTransitionSearch(search.trim()));
    return () => clearTimeout(timer);
  }, [search]);

  // Sorted by the translated names, so the order fits the member's language. `proximitySearch`
  // keeps it unless the setting asks for similarity.
  const entries = [...(known ?? []), ...customActivities]
    .map((tag) => ({ tag, value: nameOf(tag, 'partner_activities', t) }))
    .sort((a, b) => a.value.localeCompare(b.value));
  const displayActivities = proximitySearch(entries, transitionSearch, config);

  return { displayActivities, search, transitionSearch, setSearch, isLoading: !known };
}

export default function SearchPage(props: ActivitiesSearchProps) {
  const { t } = useTranslation(['partner_activities', 'explore_ux']);
  // A setting that does not convert to a number gives NaN. Comparing with it is false, so no limit
  // applies then.
  const limit = Number(useConfig('selectedActivityTagsLimit'));
  // Read at mount only. Later changes of the prop do not reach this copy, and leaving without
  // confirming discards it.
  const [selectedOptions, setSelectedOptions] = useState(props.selectedActivities);
  const { displayActivities, search, transitionSearch, setSearch, isLoading } =
    useDisplayActivities(props);
  useActivitiesPageView('PV_activities_search', props.metricsParams);

  // `>=` also holds when the selection already exceeds the limit. With a limit of 3 and 4
  // selected, rows can be unticked but not added.
  const isAtLimit = selectedOptions.length >= limit;
  // The updater form works on the latest list, so quick presses do not overwrite each other.
  const toggleOption = (tag: ActivityTag) => setSelectedOptions((list) => toggled(list, tag));

  function confirm(list: readonly ActivityTag[]) {
    props.updateSelectedActivities(list);
    props.setVisible(false);
  }
  // The new list goes straight to `confirm`, because a state update would not be visible in
  // `selectedOptions` before the page closes.
  const addCustomActivity = () => confirm(getUniqueTags([...selectedOptions, { custom: search }]));

  // `extraData` makes the list draw its rows again when just the selection has changed. Handled
  // taps reach the checkboxes while the keyboard is open. The empty state names the text that was
  // searched, but its button looks at the current input, so it is disabled as soon as the field is
  // cleared.
  return (
    <>
      <Box ph="medium" pb="small">
        <SearchHeader
          testID="ActivitiesSearch.SearchHeader"
          placeholder="activities_search.placeholder"
          maxLength={LONGEST_ACTIVITY}
          inputValue={search}
          onChangeText={setSearch}
        />
      </Box>
      {isAtLimit && (
        <Text.Caption color="verve" textAlign="center" ph="medium" accessibilityLiveRegion="polite">
          {t('checkin_tab.search_activities.max_tags_limit', { limit })}
        </Text.Caption>
      )}
      <Box flex={1}>
        {isLoading ? (
          <ActivitiesSearchLoading />
        ) : (
          <FlashList
            data={displayActivities}
            extraData={selectedOptions}
            keyExtractor={({ tag }) => keyOf(tag)}
            keyboardShouldPersistTaps="handled"
            maintainVisibleContentPosition={FOLLOW_THE_TOP}
            ItemSeparatorComponent={Separator}
            renderItem={({ item }) => (
              <ActivitiesSearchItem
                item={item}
                selected={hasTag(selectedOptions, item.tag)}
                disabled={isAtLimit && !hasTag(selectedOptions, item.tag)}
                toggleOption={toggleOption}
              />
            )}
            ListEmptyComponent={
              <ActivitiesSearchEmptyState
                activity={transitionSearch}
                disabled={isAtLimit || search.trim() === ''}
                onAdd={addCustomActivity}
              />
            }
          />
        )}
      </Box>
      <Divider />
      <Box pv="large" ph="medium">
        <Button full onPress={() => confirm(selectedOptions)}>
          {t('checkin_tab.activities_search.done')}
        </Button>
      </Box>
    </>
  );
}
