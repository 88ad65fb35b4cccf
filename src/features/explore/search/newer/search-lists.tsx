/*
 * Provides the lists below the search field: trends and recent searches while the field is empty,
 * and completions once there is an answer. Rows hand their text to the submit function of the
 * screen, while a chosen trend reports through a callback of its own. The completions also report
 * to tracking when a new answer is shown.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '@/components/result-item';
import { Box, Text } from '@/design-system/kit';
import { type Attributes, useTrackEvent } from '../../tracking/use-track-event';
import { RecentItem, RecentTitle } from '../recent-item';
import { useRecentlySearched } from '../recent-searches';
import { SearchList } from '../search-list';
import type { CompletionAnswer } from '../service/completions';
import { LocalTrendsSearch } from '../trends/local-trends-search';
import { useLocalTrendsSearch } from '../trends/use-local-trends-search';
import { listShownEvent } from '../use-completions';

/**
 * Recent searches can add event attributes. The completions below pass the text alone.
 */
type Submit = (text: string, eventParams?: Attributes) => void;

/**
 * The content is the React key, so the stored searches have to differ from one another. The top
 * margin is dropped below the trends.
 */
function RecentSearch(props: { onItemPress: Submit; isLocalTrendsVisible: boolean }) {
  const { recentlySearched, removeSearchQuery } = useRecentlySearched();
  return (
    <Box flex={1} mt={props.isLocalTrendsVisible ? 'zero' : 'large'}>
      <RecentTitle isEmpty={recentlySearched.length === 0} />
      <SearchList>
        {recentlySearched.map(({ content }, index) => (
          <RecentItem
            key={content}
            place="screen"
            content={content}
            index={index}
            onPress={props.onItemPress}
            onRemoveRecent={removeSearchQuery}
          />
        ))}
      </SearchList>
    </Box>
  );
}

interface EmptySearchStateProps {
  onItemPress: Submit;
  onTrendChosen: () => void;
}

/**
 * Visibility is decided once here and passed on, so that the spacing of the recent searches
 * matches what is drawn above them.
 */
export function EmptySearchState({ onItemPress, onTrendChosen }: EmptySearchStateProps) {
  const { isVisible, widget, loading } = useLocalTrendsSearch();
  return (
    <>
      {isVisible && (
        <LocalTrendsSearch widget={widget} loading={loading} hideAutoComplete={onTrendChosen} />
      )}
      <RecentSearch onItemPress={onItemPress} isLocalTrendsVisible={isVisible} />
    </>
  );
}

interface AutocompleteProps {
  inputText: string;
  data: CompletionAnswer;
  onSubmit: Submit;
}

export function Autocomplete({ inputText, data, onSubmit }: AutocompleteProps) {
  const { trackEvent } = useTrackEvent();
  const report = useEffectEvent(() => trackEvent(listShownEvent(data, inputText)));
  // Reports once for each new answer. If the member types another letter and the answer is still
  // the same, nothing is sent; the event function reads the current text without making it a
  // trigger.
  useEffect(() => report(), [data.id]);

  // The answer may contain the same text more than once, and the text is the React key. For
  // "yoga", "yoga", "pilates" the set leaves two rows in the order of first appearance. Missing
  // completions give an empty list.
  const terms = [...new Set(data.completions?.map(({ content }) => content))];
  return (
    <Box flex={1} pt="medium" mt="xsmall">
      <SearchList>
        {terms.map((term) => (
          <View key={term} role="listitem">
            <PressableOpacity style={styles.row} onPress={() => onSubmit(term)}>
              <Text.Body2 numberOfLines={1}>{term}</Text.Body2>
            </PressableOpacity>
          </View>
        ))}
      </SearchList>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 20 },
});
