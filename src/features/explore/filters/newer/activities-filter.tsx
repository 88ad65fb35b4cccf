/*
 * Shows the pill of the activities filter and its sheet. Chips change only the draft in `pending`.
 * Submitting turns the draft into ids and hands them to `onFilterChange`, while closing the sheet
 * leaves the applied filter as it is.
 */
import { useTranslation } from '@/shell/i18n';
import type { Activity } from '../../state/filter-model/types';
import {
  ActivitiesCarousel,
  ActivitiesModal,
  ActivitiesSection,
  ActivityItem,
} from '../shared/activities-sheet';
import { OPENS_SHEET } from '../shared/pill-row';
import { useDraft, useModal } from '../shared/use-modal';
import { FilterPill, type FilterProps } from './filter-pill';

/**
 * The filter's value holds the first search text of each activity, not its name: ['yoga', 'hatha']
 * gives 'yoga'.
 */
const idOf = ({ searchTexts }: Activity) => searchTexts[0] ?? '';

/**
 * The result follows the order of `all`, and ids without an activity drop out. With activities a,
 * b and c, the applied ids [c, a] give a, then c.
 */
const getSelectedActivitiesState = (all: readonly Activity[], applied: readonly string[]) =>
  all.filter((activity) => applied.includes(idOf(activity)));

/**
 * The chosen activities, or undefined if there are none: an empty list would count as a selection.
 */
const getSelectedActivities = (pending: readonly Activity[]) =>
  pending.length > 0 ? pending.map(idOf) : undefined;

export function ActivitiesFilter(props: FilterProps) {
  const { filterData, onFilterChange, extraData, loadMissingActivities } = props;
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const { allActivities, popularActivities, titleActivities, counterActivities } = extraData;
  const applied = extraData.currentlySelectedActivities ?? [];
  const [pending, setPending] = useDraft(
    isModalVisible,
    getSelectedActivitiesState(allActivities, applied),
  );
  // Ignores the order: with [a, b] applied, [b, a] is unchanged. The length check is needed as
  // well, since [a] alone would pass the second test.
  const isUnchanged =
    pending.length === applied.length && pending.every((each) => applied.includes(idOf(each)));

  // The sheet opens without waiting for the activities, and fills when they arrive.
  function open() {
    loadMissingActivities();
    openModal();
  }

  // Draws the chip for the carousel and for both sections. Chips are matched by name, so an
  // activity listed as popular and under all is selected in both places. With [yoga, boxing]
  // pending, a press on yoga leaves [boxing], and a press on pilates adds it at the end.
  function chipOf(activity: Activity) {
    const others = pending.filter(({ name }) => name !== activity.name);
    const isSelected = others.length < pending.length;
    return (
      <ActivityItem
        key={activity.name}
        activity={activity}
        selected={isSelected}
        onPress={() => setPending(isSelected ? others : [...others, activity])}
      />
    );
  }

  return (
    <FilterPill
      filterData={filterData}
      title={t(titleActivities ?? '')}
      counter={counterActivities}
      icons={OPENS_SHEET}
      onPress={open}
    >
      <ActivitiesModal
        isVisible={isModalVisible}
        title={t(filterData.description ?? '')}
        hasSelectedActivities={pending.length > 0}
        disableSubmit={isUnchanged}
        carousel={<ActivitiesCarousel>{pending.map(chipOf)}</ActivitiesCarousel>}
        onClear={() => setPending([])}
        onClose={closeModal}
        onSubmit={() => {
          onFilterChange(filterData.key, getSelectedActivities(pending));
          closeModal();
        }}
      >
        <ActivitiesSection first title={t('filter_activities.popular')}>
          {popularActivities?.map(chipOf)}
        </ActivitiesSection>
        <ActivitiesSection title={t('filter_activities.all')}>
          {allActivities.map(chipOf)}
        </ActivitiesSection>
      </ActivitiesModal>
    </FilterPill>
  );
}
