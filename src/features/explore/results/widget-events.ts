/*
 * Holds the labels for events about a pressed result, by its kind, and builds the parameters that
 * describe a widget in an event.
 */
import { isRecord } from '@/shell/helpers';

export const entityTypeTrackerParams: Partial<Record<string, { label: string }>> = {
  facility: { label: 'partner_selected' },
  pt: { label: 'partner_selected' },
  slot: { label: 'slot_class_selected' },
  app: { label: 'wellness_app_selected' },
  suggestion: { label: 'suggestion_selected' },
  trending: { label: 'trending_search_selected' },
};

interface TrackedWidget {
  id?: string | null;
  entityType?: string | null;
  component?: string | null;
  filters?: unknown;
}

/** Parameters of all events of a widget. */
export function getWidgetEventMetadata({
  label,
  widget,
}: {
  label: string;
  widget: TrackedWidget;
}) {
  // Filters that aren't an array give undefined. An entry without a key keeps its place as an
  // empty part: keys "a", none and "b" are sent as "a,,b".
  const keys = Array.isArray(widget.filters)
    ? widget.filters.map((filter) => (isRecord(filter) ? filter.key : undefined))
    : undefined;
  return {
    label,
    partner_type: widget.entityType,
    widget_component: widget.component,
    widget_query_filter: keys?.join(','),
    widget_id: widget.id,
  };
}
