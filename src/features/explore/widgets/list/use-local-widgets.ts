import { useState } from 'react';
import type { Widget, WidgetItem } from '../../query/types';
import { skipQuerySuggestion } from '../../state/closed-suggestions';
import { useExploreSearchQuery } from '../../state/hooks';
import { getItemType, QUERY_SUGGESTION_LIST } from '../result-list/item-types';

type Removal = (widgets: Widget[]) => Widget[];

const withItems = (widget: Widget, keep: (item: WidgetItem) => boolean): Widget => ({
  ...widget,
  widgetItems: widget.widgetItems.filter(keep),
});

const withoutSuggestions: Removal = (widgets) =>
  widgets
    .filter(({ component }) => component !== QUERY_SUGGESTION_LIST)
    .map((widget) => withItems(widget, (item) => getItemType(item) !== QUERY_SUGGESTION_LIST));

/** The page's widgets without those that the member has closed. */
export function useLocalWidgets({ widgets }: { widgets: Widget[] }) {
  const searchQuery = useExploreSearchQuery();
  // The service may not yet know that they were closed, because a refresh repeats the same search.
  const begin = (): { answer: Widget[]; local?: Widget[] } => ({
    answer: widgets,
    local: skipQuerySuggestion(searchQuery) ? withoutSuggestions(widgets) : undefined,
  });
  const [state, setState] = useState(begin);
  if (state.answer !== widgets) setState(begin());

  // Updates the latest state, because the rows keep the first functions that they got.
  const remove = (removal: Removal) =>
    setState(({ answer, local }) => ({ answer, local: removal(local ?? answer) }));

  function removeWidgetById(widgetId: string) {
    if (widgetId) remove((list) => list.filter(({ id }) => id !== widgetId));
  }

  function removeWidgetItem(widgetId: string, widgetItemId: string) {
    if (!widgetItemId) return;
    const isOther = (item: WidgetItem) => 'id' in item && item.id !== widgetItemId;
    remove((list) =>
      list.map((widget) => (widget.id === widgetId ? withItems(widget, isOther) : widget)),
    );
  }

  return { localWidgets: state.local, removeWidgetById, removeWidgetItem };
}
