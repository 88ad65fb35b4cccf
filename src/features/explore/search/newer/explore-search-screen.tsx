/*
 * Runs the search screen that opens from Explore's search field. The typed text lives in local
 * state and requests completions as it changes; it is handed on when the member submits it.
 * Without text the screen shows trends and recent searches, and with text it shows the completions
 * once there is an answer. Leaving happens in two steps: the header's animation runs first, and
 * its end triggers the navigation.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { onOpened } from '@/platform/screen-transition';
import {
  useExploreEntityType,
  useExploreSearchQuery,
  useExploreSelectedPlan,
} from '../../state/hooks';
import { TRACK_EVENT } from '../../tracking/events';
import { type Attributes, useTrackEvent } from '../../tracking/use-track-event';
import { MIN_REQUEST_LENGTH, useCompletions } from '../use-completions';
import { useSubmitSearch } from '../use-submit-search';
import { SearchHeader, useSearchHeaderAnimation } from './search-header';
import { SearchInput } from './search-input';
import { Autocomplete, EmptySearchState } from './search-lists';
import { useClearSearch } from './use-clear-search';

function useAutocomplete() {
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  const partnerType = useExploreEntityType();
  const { answer, requestCompletions } = useCompletions();

  function getAutocomplete(text: string) {
    // Shorter texts send no request, and the previous answer is not reset here.
    if (text.length < MIN_REQUEST_LENGTH) return;
    // The promise is not awaited, so a failure has to be caught here. It is tracked, and the
    // member can go on typing.
    requestCompletions({ text, selectedPlanId: selectedPlan?.id, partnerType }).catch(
      (error: unknown) =>
        trackEvent({
          name: TRACK_EVENT.AUTOCOMPLETE_SEARCHBAR_DATA_ERROR,
          args: { error: JSON.stringify(error) },
        }),
    );
  }

  return { data: answer, getAutocomplete };
}

function ExploreSearchScreen({ navigation }: ScreenProps<'ExploreSearch'>) {
  const { trackEvent } = useTrackEvent();
  const { data, getAutocomplete } = useAutocomplete();
  const { motion, narrow, widen } = useSearchHeaderAnimation();
  const submitSearch = useSubmitSearch();
  const clearSearch = useClearSearch();
  const inputRef = useRef<TextInput>(null);
  const searchQuery = useExploreSearchQuery();
  // Starts with the text of the last search. Later changes of the stored text do not reach this
  // copy.
  const [inputText, setInputText] = useState(searchQuery);

  const open = useEffectEvent(() => {
    narrow();
    inputRef.current?.focus();
  });
  // The subscription's return value goes to React as the clean-up. The event function sees the
  // latest render, so the navigation object is the one dependency.
  useEffect(() => onOpened(navigation, () => open()), [navigation]);

  // Runs at the end of the animation, when another screen may already have the focus. Going back
  // without this check could then close the wrong screen.
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  function onGoBack() {
    Keyboard.dismiss();
    widen(leave);
  }

  /**
   * Goes back after choosing a trend, unless that opened a partner's page: this screen then stays
   * below it.
   */
  function onTrendChosen() {
    if (navigation.isFocused()) onGoBack();
  }

  function onFocus() {
    trackEvent({ name: TRACK_EVENT.AUTOCOMPLETE_SEARCHBAR_FOCUSED });
    // Requests completions for text that is already there, so that a reopened search shows its
    // list before the member types.
    getAutocomplete(inputText);
  }

  function onChangeText(text: string) {
    getAutocomplete(text);
    setInputText(text);
  }

  // Takes the term as an argument because it may come from a list instead of the field. The new
  // local state is not visible until the next render, so the search gets the term itself.
  function onSubmit(term: string, eventParams?: Attributes) {
    setInputText(term);
    submitSearch(term, eventParams);
    onGoBack();
  }

  // The local copy and the stored text are separate, so both have to be emptied.
  function onClearText() {
    setInputText('');
    clearSearch();
    onGoBack();
  }

  return (
    <SafeAreaView insets={{ top: true }} testID="explore-search">
      <SearchHeader motion={motion} onGoBack={onGoBack}>
        <SearchInput
          inputRef={inputRef}
          value={inputText}
          onChangeText={onChangeText}
          onClearText={onClearText}
          onFocus={onFocus}
          onSubmitEditing={() => onSubmit(inputText)}
        />
      </SearchHeader>
      {!inputText && <EmptySearchState onItemPress={onSubmit} onTrendChosen={onTrendChosen} />}
      {inputText && data ? (
        <Autocomplete inputText={inputText} data={data} onSubmit={onSubmit} />
      ) : null}
    </SafeAreaView>
  );
}

export const ExploreSearch = withNivraRebrandV3Theme(ExploreSearchScreen);
