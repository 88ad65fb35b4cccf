/*
 * Draws the pill for a range of hours and its sheet. The span comes from the store or else from
 * the definition, and the same `format` writes it on the pill and in the sheet. Applying a span
 * closes the sheet, updates the store and then reports the formatted range.
 */
import { useAccessibility } from '@/components/hooks';
import { useAppSelector } from '@/store';
import {
  type DateSpan,
  formatTimeRangeValue,
  getDatesFromDateFilter,
} from '../../state/older/dates';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { selectedDateTimeSelector } from '../../state/selectors';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';
import { getDisplayValue } from '../shared/hours';
import { OPENS_SHEET } from '../shared/pill-row';
import { TimeRangeModal } from '../shared/time-sheet';
import { useModal } from '../shared/use-modal';
import { Filter, type OldFilterProps } from './filter';

export function TimeRangeFilter({ data, selected, onChange }: OldFilterProps) {
  const { trackEvent } = useTrackEvent();
  const { isModalVisible, openModal, closeModal } = useModal();
  const { updateDateFilter } = useExploreFiltersOld();
  // With a screen reader on, the pill is hidden from it. This takes separate properties for iOS
  // and Android.
  const isHidden = useAccessibility('screenReader');
  // Taken from the definition alone, so it stays the default whatever is selected.
  const defaultSpan = getDatesFromDateFilter(data);
  const span = getDatesFromDateFilter(useAppSelector(selectedDateTimeSelector) ?? data);
  const format = (each: DateSpan) => getDisplayValue(each, 'moment', data.hourFormat);

  function apply(chosen: DateSpan) {
    closeModal();
    // Asks for a new order only if the filter wasn't selected before, so changing the hours again
    // doesn't request one.
    updateDateFilter(data, { ...chosen, reorder: !selected });
    onChange(formatTimeRangeValue(chosen.startDate, chosen.endDate, data.hourFormat));
  }

  return (
    <Filter
      data={data}
      label={format(span)}
      selected={selected}
      icons={OPENS_SHEET}
      accessible={!isHidden}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'yes'}
      onPress={openModal}
    >
      <TimeRangeModal
        isVisible={isModalVisible}
        span={span}
        defaultSpan={defaultSpan}
        format={format}
        onApply={apply}
        onClose={closeModal}
        onReset={() =>
          trackEvent({ name: TRACK_EVENT.MODAL_FILTERS_DELETED, args: { label: 'range_time' } })
        }
      />
    </Filter>
  );
}
