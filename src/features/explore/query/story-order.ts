import { clientContextHolder } from '@/session/graphql';
import type { ExploreVariables } from '../state/variables';
import type { ExploreWidgetsV2Document, ExploreWidgetsV2Query } from './documents.generated';

const SEEN_ENOUGH = { storyWidgetImpressions: 6 };

export const getQueryProperties = () =>
  ({ keyName: 'exploreWidgetsV2', typeName: 'ExploreWidgetItemV2' }) as const;

/** Just before the private sessions, or last. */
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

/** Keeps the page ready in the order it takes once the member has seen the story often enough. */
export function saveCacheReOrderStory({ exploreVariablesState, data, query }: Result) {
  const { keyName } = getQueryProperties();
  const answer = data[keyName];
  if (!answer) return;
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
