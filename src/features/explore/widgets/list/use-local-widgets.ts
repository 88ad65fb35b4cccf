import { useState } from 'react';
import type { Widget } from '../../query/types';

type Removal = (widgets: Widget[]) => Widget[];

/** The page's widgets without those that the member has closed, until the next answer. */
export function useLocalWidgets({ widgets }: { widgets: Widget[] }) {
  const [state, setState] = useState<{ answer: Widget[]; local?: Widget[] }>({ answer: widgets });
  if (state.answer !== widgets) setState({ answer: widgets });

  // Updates the latest state, because the rows keep the first functions that they got.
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
