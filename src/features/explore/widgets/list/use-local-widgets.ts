import { useState } from 'react';
import type { Widget } from '../../query/types';

type Removal = (widgets: Widget[]) => Widget[];

/** What the member closes stays away until the next answer. */
export function useLocalWidgets({ widgets }: { widgets: Widget[] }) {
  const [state, setState] = useState<{ answer: Widget[]; local?: Widget[] }>({ answer: widgets });
  if (state.answer !== widgets) setState({ answer: widgets });

  // Rows keep the functions that they were first given, so these start from the latest state.
  const remove = (removal: Removal) =>
    setState(({ answer, local }) => ({ answer, local: removal(local ?? answer) }));

  function removeWidgetById(widgetId: string) {
    if (widgetId) remove((list) => list.filter(({ id }) => id !== widgetId));
  }

  function removeWidgetItem(widgetId: string, widgetItemId: string) {
    if (!widgetItemId) return;
    const without = (widget: Widget) => ({
      ...widget,
      widgetItems: widget.widgetItems.filter((item) => 'id' in item && item.id !== widgetItemId),
    });
    remove((list) => list.map((widget) => (widget.id === widgetId ? without(widget) : widget)));
  }

  return { localWidgets: state.local, removeWidgetById, removeWidgetItem };
}
