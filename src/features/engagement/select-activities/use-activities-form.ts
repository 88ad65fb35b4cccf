/*
 * Holds the state and actions of the form in which a member picks activities for a visit.
 * Suggestions and search results are merged into one list, selections are toggled in it, and the
 * result goes out in one mutation. The outcome is passed to the caller's callbacks and then to
 * tracking. The returned `tagList` and `search` objects group what the chips and the search need.
 */
import { useState } from 'react';
import { useMutation } from '@/session/graphql';
import { useConfig } from '@/store';
import { SubmitPartnerActivitiesDocument } from './documents.generated';
import { hasFailed, useActivitySuggestions, useActivityTags } from './queries';
import {
  type ActivityTag,
  getUniqueTags,
  hasTag,
  isCustomTag,
  mapActivitiesById,
  mapCustomActivities,
  toggled,
} from './tags';
import { useSelectedActivitiesEvents, type VisitIds } from './tracking';

function useSelectActivitySuggestions(visit: VisitIds, limit?: number) {
  const { data, loading } = useActivitySuggestions(visit, { limit });
  // Selected and added tags are kept apart, so deselecting a found tag leaves it in the displayed
  // list.
  const [selectedActivities, setSelected] = useState<ActivityTag[]>([]);
  // Activities found by the search. They stay visible when they are deselected.
  const [addedActivities, setAdded] = useState<ActivityTag[]>([]);

  return {
    selectedActivities,
    addedActivities,
    displaySuggestedActivities: getUniqueTags([
      ...(data?.activitiesSuggestions ?? []),
      ...addedActivities,
    ]),
    loadingActivitySuggestions: loading,
    isActivitySelected: (tag: ActivityTag) => hasTag(selectedActivities, tag),
    // The updater works on the latest selection, so two quick presses both count. It doesn't check
    // the limit; that is left to the chips, which are disabled through `disableUnselectedTags`.
    toggleActivity: (tag: ActivityTag) => setSelected((selected) => toggled(selected, tag)),
    // Replaces the selection but extends the added tags. With [a] added and selected, a call with
    // [b] selects b alone and keeps a and b on display.
    updateSelectedActivities: (list: readonly ActivityTag[]) => {
      setAdded((added) => getUniqueTags([...added, ...list]));
      setSelected([...list]);
    },
  };
}

interface Options {
  visit: VisitIds;
  source: string;
  suggestionsLimit?: number;
  onSaved: () => void;
  onFailed: () => void;
}

/** The form that asks what the member did at a visit, for the check-in tab and after a rating. */
export function useActivitiesForm({ visit, source, suggestionsLimit, onSaved, onFailed }: Options) {
  const limit = Number(useConfig('selectedActivityTagsLimit'));
  const selection = useSelectActivitySuggestions(visit, suggestionsLimit);
  const activityTagsQuery = useActivityTags();
  const { trackSubmittedActivities } = useSelectedActivitiesEvents(visit);
  const [send, { loading: isSending }] = useMutation(SubmitPartnerActivitiesDocument);
  const [isSearchOpen, setSearchOpen] = useState(false);

  const { selectedActivities, loadingActivitySuggestions } = selection;
  // With a limit of 3, the third selected tag sets this. If the config value isn't a number, the
  // comparison is false and there is no limit.
  const isAtLimit = selectedActivities.length >= limit;
  const canSubmit = selectedActivities.length > 0 && !loadingActivitySuggestions && !isSending;

  async function handleSubmitTags() {
    // Guards the action itself, so that a press during loading or sending does nothing, whatever
    // the button shows.
    if (!canSubmit) return;
    const { partnerId, productId, transactionalId } = visit;
    const answer = {
      activities: mapActivitiesById(selectedActivities),
      customActivities: mapCustomActivities(selectedActivities),
    };
    const input = { partnerId, productId, transactionalId, ...answer, source };
    const { error } = await send({ variables: { input } });
    if (error) onFailed();
    else onSaved();
    trackSubmittedActivities({ ...answer, ...(error && { error: error.message }) });
  }

  function openActivitiesSearchModal() {
    // A failed tag query gets another try as the search opens. The refetch isn't awaited, so the
    // modal doesn't wait for it.
    if (hasFailed(activityTagsQuery)) activityTagsQuery.refetch();
    setSearchOpen(true);
  }

  return {
    limit,
    isAtLimit,
    isSending,
    canSubmit,
    hasSelection: selectedActivities.length > 0,
    isLoading: loadingActivitySuggestions && selection.displaySuggestedActivities.length === 0,
    handleSubmitTags,
    openActivitiesSearchModal,
    tagList: {
      domain: 'partner_activities' as const,
      availableTags: selection.displaySuggestedActivities,
      isTagSelected: selection.isActivitySelected,
      onTagPress: selection.toggleActivity,
      disableUnselectedTags: isAtLimit,
    },
    search: {
      visible: isSearchOpen,
      setVisible: setSearchOpen,
      activityTagsQuery,
      selectedActivities,
      customActivities: selection.addedActivities.filter(isCustomTag),
      updateSelectedActivities: selection.updateSelectedActivities,
      metricsParams: visit,
    },
  };
}
