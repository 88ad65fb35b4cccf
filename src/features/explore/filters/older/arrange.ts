/*
 * Works out what the older filter row shows from the offered definitions and the stored state.
 * `arrangeRow` first collects the selected filters, then uses their number to decide on the clear
 * button, and both results to order the pills.
 */
import { gymTimeOf } from '@/shell/dates';
import { ALL_PLANS_ID } from '../../state/constants';
import type { FilterDefinition } from '../../state/filter-model/types';
import { getDatesFromDateFilter } from '../../state/older/dates';
import { getEntityKey, indexFiltersByKey } from '../../state/older/groups';
import type { OldFilters } from '../../state/older/slice';
import { getPlanId } from '../../state/older/transform';

/**
 * The day is ignored: 09:00 on Monday and 09:00 on Friday count as the same time.
 */
function hasSameTime(...dates: readonly [Date, Date]) {
  const [a, b] = dates.map(gymTimeOf);
  return a?.hours === b?.hours && a?.minutes === b?.minutes;
}

/** Only other hours count as a selection. Another day is selected in the calendar. */
function isDateFilterSelected(definition: FilterDefinition, value: unknown) {
  const chosen = getDatesFromDateFilter({ ...definition, value });
  const own = getDatesFromDateFilter(definition);
  return !hasSameTime(chosen.startDate, own.startDate) || !hasSameTime(chosen.endDate, own.endDate);
}

/** The selected filters, in the order of their selection. */
function getSelectedFilters(offered: readonly FilterDefinition[], state: OldFilters) {
  const byKey = indexFiltersByKey(offered);
  return Object.entries(state).flatMap(([valuesKey, entry]) => {
    const definition = byKey[valuesKey];
    // Stored entries without an offered definition are skipped, and so is the plan entry while it
    // stands for all plans.
    if (!definition?.key || getPlanId(entry) === ALL_PLANS_ID) return [];
    // The filter of the current entity counts as selected whatever its value is.
    const isSelected =
      definition.key === getEntityKey(state) ||
      (definition.component === 'time_range'
        ? isDateFilterSelected(definition, entry.value)
        : Boolean(entry.value));
    return isSelected ? [definition] : [];
  });
}

/** The plan counts among the selected filters, but can't be cleared. */
const getMinToShowClearButton = (allPlans: boolean, hasPlan: boolean) =>
  allPlans && !hasPlan ? 1 : 2;

interface RowSources {
  offered: readonly FilterDefinition[];
  state: OldFilters;
  allPlans: boolean;
  hasSelectedPlan: boolean;
  showOnlySelected: boolean;
}

export function arrangeRow(sources: RowSources) {
  const { offered, state, allPlans, hasSelectedPlan, showOnlySelected } = sources;
  const selected = getSelectedFilters(offered, state);
  // With all plans and no chosen plan, one selected filter is enough. Otherwise it takes two,
  // since one of them may be the plan.
  const showClearButton = selected.length >= getMinToShowClearButton(allPlans, hasSelectedPlan);
  const listed = showOnlySelected ? selected : offered;
  // `includes` compares by identity, so a copied definition would be listed twice.
  const sortBySelected = () => [...selected, ...listed.filter((each) => !selected.includes(each))];
  return {
    selected,
    showClearButton,
    pills: allPlans || showClearButton ? sortBySelected() : listed,
  };
}
