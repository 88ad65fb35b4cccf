import { clientContextHolder } from '@/session/graphql';
import type { ExploreVariables } from '../state/variables';
import type { ExploreWidgetsV2Document, ExploreWidgetsV2Query } from './documents.generated';

const SEEN_ENOUGH = { storyWidgetImpressions: 6 };

export const getQueryProperties = () =>
  ({ keyName: 'exploreWidgetsV2', typeName: 'ExploreWidgetItemV2' }) as const;

/** Moves the story before the private sessions, or to the end. */
export function moveStoryDown<Widget extends { id: string }>(widgets: readonly Widget[]) {
  const others = widgets.filter(({ id }) => id !== 'STORY');
  const sessions = others.findIndex(({ id }) => id === 'PRIVATE_SESSIONS');
  const place = sessions < 0 ? others.length : sessions;
  const story = widgets.filter(({ id }) => id === 'STORY');
  return [...others.slice(0, place), ...story, ...others.slice(place)];
}

interface Result {
  exploreVariablesState: ExploreVariables;
  data: ExploreWidgetsV2Query;
  query: typeof ExploreWidgetsV2Document;
}

/**
 * Writes the answer into the cache a second time, with the story moved down. Explore shows that
 * order once the member has seen the story often enough, and so needs no request for it.
 */
export function saveCacheReOrderStory({ exploreVariablesState, data, query }: Result) {
  const { keyName } = getQueryProperties();
  const answer = data[keyName];
  if (!answer?.widgets) return;
  const { widgets } = answer;
  const variables = { ...exploreVariablesState, switchWidgetsOrder: true, metadata: SEEN_ENOUGH };
  clientContextHolder.getClient().writeQuery({
    query,
    variables,
    data: {
      [keyName]: {
        ...answer,
        widgets: exploreVariablesState.switchWidgetsOrder ? widgets : moveStoryDown(widgets),
      },
    },
  });
}
