/*
 * Draws a filter with one choice out of several options: the pill shows the chosen option's title
 * and opens a sheet with all of them. The choice isn't kept here but found again from the stored
 * value on each render.
 */
import { useTranslation } from '@/shell/i18n';
import type { FilterDefinition, FilterOption } from '../../state/filter-model/types';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { ListModal } from '../shared/options-sheet';
import { OPENS_SHEET } from '../shared/pill-row';
import { useModal } from '../shared/use-modal';
import { Filter, type OldFilterProps } from './filter';

/** Read from the stored value each time, because links and collections may change it too. */
function findChosen({ options }: FilterDefinition, value: unknown) {
  // Compares values as JSON, so equal objects match even if they are different instances, provided
  // their properties have the same order. An undefined value has no JSON and leads to the first
  // option.
  const stored = JSON.stringify(value);
  const match = stored && options?.find((option) => JSON.stringify(option.value) === stored);
  return match || options?.[0];
}

export function ListFilter({ data, value, onChange }: OldFilterProps) {
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const { updateAction } = useExploreFiltersOld();
  const options = data.options ?? [];
  const selectedOption = findChosen(data, value);
  // Without options there is nothing to show. The return has to stay below the hooks, which must
  // run on every render.
  if (!selectedOption) return null;
  // `defaultValue` is compared with the option's key, not with its value.
  const isSelected = selectedOption.key !== data.defaultValue;

  function choose(option: FilterOption) {
    // `isSelected` still describes the option before this choice, so the flag is true only when
    // the filter leaves its default.
    updateAction({ ...data, value: option.value }, !isSelected);
    onChange(option.key);
    closeModal();
  }

  return (
    <Filter
      data={data}
      label={selectedOption.title ?? ''}
      selected={isSelected}
      icons={OPENS_SHEET}
      onPress={openModal}
    >
      <ListModal
        isVisible={isModalVisible}
        headerTitle={data.description}
        options={options}
        selectedOption={selectedOption}
        onItemPress={choose}
        onClose={closeModal}
        spoken={{
          handle: t('accessibility.membership.time_filter_close_bottomsheet_message'),
          row: (partner, index) => ({
            accessibilityLabel: t('accessibility.membership.partner_item', {
              partner,
              current_item: index + 1,
              total_items: options.length,
            }),
            accessibilityHint: t('accessibility.membership.interactive_list_hint'),
          }),
        }}
      />
    </Filter>
  );
}
