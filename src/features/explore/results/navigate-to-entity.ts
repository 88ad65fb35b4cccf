/*
 * Turns a pressed result into a navigation. A press in a widget enters through
 * `navigateToItemRoute`, which tracks it and stores the partner before it calls
 * `navigateToEntity`; code that has an entity already can call the latter directly. There the kind
 * of the result decides the route and its parameters, and only a result with a route gets a trace
 * and is opened.
 */
import { addLastVisitedFacilityId } from '@/features/plans';
import type { Destination } from '@/navigation/routes';
import { EXPLORE_TRACE_KEYS, TRACES } from '@/shell/constants';
import { fieldsOf, PerformanceTraces, textOf } from '@/shell/helpers';
import { NavigationService } from '@/shell/navigation-service';
import { logger } from '@/shell/reporting';
import { store } from '@/store';
import type { Attempt } from '../state/constants';
import type { ExplorePlan } from '../state/data/member-and-plans';
import { setSimilarPartnerStorage } from '../state/similar-partner-memory';
import { TRACK_EVENT } from '../tracking/events';
import type { ExploreEvent } from '../tracking/use-track-event';
import { entityTypeTrackerParams } from './widget-events';

export interface PressedItem {
  id?: string | null;
  slug?: string | null;
  /** The partner of a class. */
  partner?: unknown;
  distance?: unknown;
  origin?: string | null;
}

interface Circumstances {
  entityType?: string | null;
  plan?: ExplorePlan;
  selectedPlanId?: string;
  attempt?: Attempt;
}

type Entity = PressedItem & Circumstances & { entryPoint: string };

export function addLastVisitedFacilityIdToStore(id: string) {
  store.dispatch(addLastVisitedFacilityId(id));
}

/**
 * The kind of a result. The autocomplete service says "facility_entity" where the search says
 * "facility".
 */
const kindOf = ({ entityType }: Entity) => entityType?.replace(/_entity$/, '');

/**
 * Maps a kind to its route, or to undefined if no page exists for it. "facility" and "pt" share
 * the partner page. For "slot" the result's own id is the slot, and the partner is read from the
 * nested `partner` instead.
 */
function destinationOf(entity: Entity): Destination | undefined {
  const { plan, attempt, partner, selectedPlanId, entryPoint } = entity;
  const id = entity.id ?? undefined;
  // `||` and not `??`, so that an empty origin falls back to "explore" as well as a missing one.
  const shared = { plan, attempt, origin: entity.origin || 'explore' };
  switch (kindOf(entity)) {
    case 'facility':
    case 'pt':
      return {
        name: 'PartnerPage',
        params: { ...shared, partnerId: id, tracking: { entryPoint }, selectedPlanId },
      };
    case 'slot':
      return {
        name: 'ClassSlotDetails',
        params: {
          ...shared,
          slotId: id,
          partnerId: textOf(fieldsOf(partner).id),
          partnerName: textOf(fieldsOf(partner).name),
        },
      };
    case 'app':
      return {
        name: 'AppPage',
        params: { ...shared, slug: entity.slug ?? undefined, partnerId: id },
      };
    default:
      return undefined;
  }
}

/** Opens the page of a partner, a trainer, a class or an app. */
export function navigateToEntity(entity: Entity) {
  // Worked out before any side effect: a kind without a page leaves only a warning, with no
  // visited partner in the store and no trace that is never ended.
  const destination = destinationOf(entity);
  if (!destination) {
    logger.warning('[Explore]: No page for this kind of result.', entity.entityType);
    return;
  }
  // Trainers open the same page but aren't remembered. "facility_entity" counts here too, as
  // `kindOf` cuts off its ending.
  if (kindOf(entity) === 'facility' && entity.id) addLastVisitedFacilityIdToStore(entity.id);
  if (destination.name === 'PartnerPage') {
    // The trace has to start before `navigate`, or the time of the transition itself would be
    // missing from it. An app page has no trace.
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.EXPLORE_TRANSITION_TO_PP);
  } else if (destination.name === 'ClassSlotDetails') {
    PerformanceTraces.startTraceWithAttributes(TRACES.CLASS_SLOT_DETAILS, [
      { key: 'origin', value: 'explore' },
    ]);
  }
  NavigationService.navigate(destination);
}

interface ItemPress extends Circumstances {
  widgetId?: string | null;
  item: PressedItem;
  /** Undefined for a banner, which doesn't count as a result. */
  index?: number;
  trackEvent: (event: ExploreEvent) => void;
}

/** Opens the page of a result that was pressed in any widget. */
export function navigateToItemRoute({ widgetId, item, index, trackEvent, ...others }: ItemPress) {
  const { id, slug, partner, origin } = item;
  const entryPoint = TRACK_EVENT.EXPLORE_RESULT_SELECTED;
  // The spread adds a `label` for the listed kinds. Spreading undefined for any other kind adds
  // nothing, so the event is still sent, without a label.
  trackEvent({
    name: entryPoint,
    args: {
      widget_id: widgetId,
      item_position: index,
      item_id: id,
      item_type: others.entityType,
      distance: item.distance,
      ...entityTypeTrackerParams[others.entityType ?? ''],
    },
  });
  // Runs for every kind of result, and before the navigation, so that the stored partner is that
  // of the latest press.
  setSimilarPartnerStorage({ partnerId: id, widgetId });
  navigateToEntity({ ...others, id, slug, partner, origin, entryPoint });
}
