/*
 * Shows the activities filter of the older bar, whose sheet gets its lists from a query of its
 * own. Chips change only the draft in `pending`, and the pill keeps showing the applied `value`.
 * Submitting closes the sheet first, and then reports the picks and stores them in the filter.
 */
import { View } from 'react-native';
import { useAccessibility } from '@/components/hooks';
import { accessibility } from '@/platform/accessibility';
import { os } from '@/platform/os';
import { useQuery } from '@/session/graphql';
import { ANIMATION_DURATION } from '@/shell/constants';
import { useTranslation } from '@/shell/i18n';
import type { ActivitiesData, Activity } from '../../state/filter-model/types';
import { useExploreEntityType } from '../../state/hooks';
import { type ActivityPick, namesOf, picksOf } from '../../state/older/activity-picks';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { getEventParams } from '../../tracking/filter-params';
import { ExploreActivitiesDocument } from '../loading/documents.generated';
import {
  ActivitiesCarousel,
  ActivitiesModal,
  ActivitiesSection,
  ActivityItem,
} from '../shared/activities-sheet';
import { OPENS_SHEET, type PillProps } from '../shared/pill-row';
import { useDraft, useModal } from '../shared/use-modal';
import { Filter, type OldFilterProps } from './filter';

/**
 * Used both as the hint of a selected chip and as the announcement right after a selection.
 */
const REMOVE_HINT = 'accessibility.membership.remove_activity_button_hint';

/** On iOS the hint alone tells screen readers whether an activity is selected. */
const ON_IOS: PillProps = {
  accessibilityRole: 'none',
  accessibilityState: { selected: undefined },
};

/**
 * If several groups match the entity, the last one wins: for groups of [gym, studio, gym] and the
 * type gym, that is the third. Without a match the result is undefined, and the popular section is
 * left out.
 */
const formatPopularActivities = (data: ActivitiesData | undefined, entityType: string) =>
  data?.explorePopularActivityGroups?.filter(({ entity }) => entity === entityType).at(-1)
    ?.activities;

export function ActivitiesFilter({ data, value, selected, onChange }: OldFilterProps) {
  const { t } = useTranslation('explore_ux');
  const { isModalVisible, openModal, closeModal } = useModal();
  const { updateAction } = useExploreFiltersOld();
  const { data: lists, error, refetch } = useQuery(ExploreActivitiesDocument);
  const popular = formatPopularActivities(lists, useExploreEntityType());
  const hasScreenReader = useAccessibility('screenReader');
  const [pending, setPending] = useDraft(isModalVisible, picksOf(value));
  const hasPicks = pending.length > 0;
  // Taken from the applied value and not from the draft, so the pill doesn't change while the
  // member is still choosing.
  const names = namesOf(value);
  const label = t(data.label ?? '');

  // The sheet opens without waiting for the new request. The empty `catch` keeps another failure
  // from becoming an unhandled rejection.
  function open() {
    // Loads the activities again after a failure; otherwise the sheet would stay empty.
    if (error) refetch().catch(() => {});
    openModal();
  }

  function submit() {
    // The filter stores its picks by activity name: Yoga and Boxing become { Yoga: pick, Boxing:
    // pick }. An empty draft becomes `undefined`, so that clearing removes the value instead of
    // storing an empty object.
    const picks = hasPicks
      ? Object.fromEntries(pending.map((pick) => [pick.data.name, pick]))
      : undefined;
    closeModal();
    // Waits until the sheet has closed: a new search would disturb the animation, and may remove
    // this filter.
    setTimeout(() => {
      // `getEventParams` returns the arguments for `onChange` as a list. Both calls use the same
      // `picks`, so the reported and the stored selection agree.
      onChange(...getEventParams(picks));
      updateAction({ ...data, value: picks });
    }, ANIMATION_DURATION);
  }

  // Finds the activity in the draft by name, so its chips in the carousel and in both sections
  // change together. The draft keeps the pick that was pressed: Yoga chosen under popular stays a
  // pick of that section, although its chip under all is selected too.
  function chipOf(pick: ActivityPick) {
    const activity = pick.data.name;
    const others = pending.filter((each) => each.data.name !== activity);
    const isPicked = others.length < pending.length;
    // Describes what the next press does, so it changes with the selection.
    const hint = isPicked ? REMOVE_HINT : 'accessibility.membership.option_activity_hint';
    return (
      <ActivityItem
        key={activity}
        activity={pick.data}
        selected={isPicked}
        accessibilityHint={t(hint, { activity })}
        {...(os === 'ios' && ON_IOS)}
        onPress={() => {
          setPending(isPicked ? others : [...others, pick]);
          // Only a new selection is announced, together with how to undo it.
          if (hasScreenReader && !isPicked) accessibility.announce(t(REMOVE_HINT, { activity }));
        }}
      />
    );
  }

  // A missing or empty list gives no section at all, so no title stands above nothing.
  // `isSelected: false` doesn't affect the chip, because `chipOf` looks in the draft instead.
  function sectionOf(section: ActivityPick['section'], activities?: Activity[] | null) {
    if (!activities?.length) return null;
    return (
      <ActivitiesSection
        first={section === 'popular'}
        title={t(`filter_activities.${section}`)}
        accessibilityRole="list"
        accessibilityLabel={t(`accessibility.membership.label_section_${section}`)}
      >
        {activities.map((each, index) => (
          <View key={each.name} role="listitem">
            {chipOf({ data: each, index, isSelected: false, section })}
          </View>
        ))}
      </ActivitiesSection>
    );
  }

  // Two applied activities give "Yoga, Boxing" with the counter 2; a single one has no counter,
  // and without any the pill shows its label. Submitting is disabled only if nothing is applied
  // and nothing is pending, so a member who has cleared an applied selection can still submit
  // that.
  return (
    <Filter
      data={data}
      label={names.join(', ') || label}
      counter={names.length > 1 ? names.length : undefined}
      selected={selected}
      icons={OPENS_SHEET}
      accessibilityLabel={label}
      accessibilityHint={t('accessibility.product_button_hint', { products: label })}
      onPress={open}
    >
      <ActivitiesModal
        isVisible={isModalVisible}
        title={t(data.description ?? '')}
        hasSelectedActivities={hasPicks}
        disableSubmit={!value && !hasPicks}
        submitHint={hasPicks ? t('accessibility.membership.apply_button_hint') : ''}
        onSubmit={submit}
        onClose={closeModal}
        onClear={() => {
          // Empties only the draft; the search stays as it is until the member submits.
          setPending([]);
          accessibility.announce(t('accessibility.membership.remove_button_annonce_response'));
        }}
        carousel={
          hasPicks && (
            <ActivitiesCarousel accessibilityLabel={t('accessibility.membership.label_section')}>
              {pending.map(chipOf)}
            </ActivitiesCarousel>
          )
        }
      >
        {sectionOf('popular', popular)}
        {sectionOf('all', lists?.exploreAllActivities)}
      </ActivitiesModal>
    </Filter>
  );
}
