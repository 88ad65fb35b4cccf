/*
 * Draws a pill that switches its filter on or off with one press, without a sheet. The press
 * changes the store first and then reports the value through `onChange`, while the new `selected`
 * comes back from the row.
 */
import { findIcon } from '@/design-system/assets';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { OriginType } from '../../state/constants';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { setVariables } from '../../state/variables';
import { Filter, type OldFilterProps } from './filter';
import { usePlanPillText } from './plans-filter';

const HINTS: Record<string, string> = {
  contractual: 'accessibility.open_now.button_exclusive_hint',
  open_now: 'accessibility.open_now.button_tab_hint',
};

export function BooleanFilter({ data, selected, onChange }: OldFilterProps) {
  const { t } = useTranslation('explore_ux');
  const dispatch = useAppDispatch();
  const { toggleFilter } = useExploreFiltersOld();
  // Fills the `plan` placeholder of the spoken hint, not the visible label.
  const plan = usePlanPillText();
  const label = data.label ?? '';

  function toggle() {
    // The map shows only gyms, so removing that filter returns to the list.
    if (data.key === 'facility' && selected) dispatch(setVariables({ origin: OriginType.LIST }));
    // `selected` is still the state before the press, so a selected filter is removed and an
    // unselected one is added.
    toggleFilter({ filter: data, isRemoving: selected });
    onChange(data.value);
  }

  return (
    <Filter
      data={data}
      label={label}
      selected={selected}
      icons={[undefined, findIcon(data.icon)]}
      accessibilityLabel={t(label)}
      accessibilityHint={t(HINTS[data.key] ?? 'accessibility.plan_button_hint', { plan })}
      onPress={toggle}
    />
  );
}
