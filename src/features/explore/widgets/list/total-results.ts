/*
 * Turns an answer into one flat record of counts, which the list screen sends with its tracking
 * event. Each widget gives its own small record, and these are merged under keys made from the
 * widget's id or entity type. If the search was widened, the partners' counts move from those keys
 * to the fallback fields.
 */
import { Attempt, EntityType } from '../../state/constants';
import { PROMOTIONAL_BANNER_RESULT_LIST } from '../result-list/item-types';

interface CountedWidget {
  id: string;
  entityType?: string | null;
  widgetItems: readonly {
    __typename?: string;
    type?: string | null;
    exclusivity?: { isContractual: boolean } | null;
  }[];
}

interface Answer {
  widgets: readonly CountedWidget[];
  metadata?: { searchId?: string | null; attempt?: string | null };
}

const countResults = (widget?: CountedWidget) =>
  widget?.widgetItems.filter(({ type }) => type && type !== PROMOTIONAL_BANNER_RESULT_LIST)
    .length ?? 0;

/**
 * Several widgets are told apart by id, a single one by what it lists; without such a name it adds
 * nothing.
 */
function totalsOf(widget: CountedWidget, isInitialPage: boolean): Record<string, number> {
  const name = isInitialPage ? widget.id?.toLowerCase() : widget.entityType;
  if (!name) return {};
  const totals = { [`${name}_total_results`]: countResults(widget) };
  if (isInitialPage || widget.entityType !== EntityType.FACILITY) return totals;
  const exclusive = widget.widgetItems.filter(({ exclusivity }) => exclusivity?.isContractual);
  return { ...totals, exclusive_partners_total_results: exclusive.length };
}

export function getTotalResults({ widgets, metadata }: Answer): Record<string, unknown> {
  const isInitialPage = widgets.length > 1;
  // Widgets with the same name share a key, and the last one's count stands.
  const totals = {
    ...Object.assign({}, ...widgets.map((widget) => totalsOf(widget, isInitialPage))),
    widget_id: widgets.flatMap(({ id }) => id || []).join(','),
    is_explore_initial_page: isInitialPage,
    explore_previus_search_id: metadata?.searchId ?? null,
    fallback_all_plans_total: null,
    fallback_all_plans_search_id: null,
    fallback_reco_total: null,
    fallback_reco_search_id: null,
  };
  // Here the fallback totals stay null, while a widened search gives numbers, 0 included.
  if (!metadata || metadata.attempt === Attempt.ORIGINAL_RESPONSE) return totals;

  // The service has widened the search: these partners count only as results of that, and not of
  // the search itself.
  const partners = widgets.find(({ entityType }) => entityType === EntityType.FACILITY);
  const theirKeys = partners ? Object.keys(totalsOf(partners, isInitialPage)) : [];
  const totalFor = (attempt: Attempt) =>
    metadata.attempt === attempt ? countResults(partners) : 0;
  // The zeros must follow the totals to replace them: 2 partners from other plans give
  // facility_total_results 0 and fallback_all_plans_total 2.
  return {
    ...totals,
    ...Object.fromEntries(theirKeys.map((key) => [key, 0])),
    fallback_all_plans_total: totalFor(Attempt.AVAILABLE_IN_OTHER_PLANS),
    fallback_reco_total: totalFor(Attempt.RECOMMENDED_RESULTS),
  };
}
