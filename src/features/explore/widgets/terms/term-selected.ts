/*
 * Builds the event for a pressed search term, shared by the suggestion row and the trending row.
 */
import { entityTypeTrackerParams } from '../../results/widget-events';
import { TRACK_EVENT } from '../../tracking/events';
import type { ExploreEvent } from '../../tracking/use-track-event';
import type { TrackedWidget } from '../use-drag-tracking';

/**
 * The parameters of the entity type are spread last, so they win over a key of the same name
 * above.
 */
export function termSelected(widget: TrackedWidget, id: string, position: number): ExploreEvent {
  return {
    name: TRACK_EVENT.EXPLORE_RESULT_SELECTED,
    args: {
      widget_id: widget.id,
      item_position: position,
      item_id: id,
      item_type: widget.entityType,
      ...entityTypeTrackerParams[widget.entityType ?? ''],
    },
  };
}
