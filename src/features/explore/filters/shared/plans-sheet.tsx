/*
 * Shows the plans in a bottom sheet and hands the pressed one to onChange. planItem draws both the
 * plans and the row for all plans, which sits in the list header when useAllPlans is true. The
 * selected index decides which row is marked and where the list scrolls once the sheet has opened.
 * Rows are placed by the heights in plan-rows, so what is rendered here has to keep to those
 * heights. A press does not close the sheet: that is left to the parent through isVisible.
 */
import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import { ModalBottomSheet } from '@/components/sheets';
import { Box, Tag, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { ALL_PLANS_ID } from '../../state/constants';
import { useExploreUser } from '../../state/data/member-and-plans';
import type { PlanOption } from '../../state/filter-model/types';
import { useAllPlans } from '../../state/hooks';
import {
  getPlanRowLayout,
  HEADER_HEIGHT,
  OWN_PLAN_TAG_HEIGHT,
  SECTION_TITLE_HEIGHT,
} from './plan-rows';
import { getPlanText } from './plan-texts';
import { ChoiceRow, type RowAccessibility, SheetBody } from './sheet-parts';

/** How long the sheet takes to open. */
const SCROLL_DELAY = 400;

interface PlansListModalProps {
  isVisible: boolean;
  explorePlans: readonly PlanOption[];
  planId?: string;
  shouldRemovePlansPrices?: boolean;
  /**
   * Replaces the accessibility properties of a row, which by default is a radio button with the
   * row's text.
   */
  speakRow?: (
    plan: PlanOption,
    row: { isUserPlan: boolean; isSelected: boolean },
  ) => RowAccessibility;
  onChange: (plan: PlanOption) => void;
  onClose: () => void;
}

export function PlansListModal(props: PlansListModalProps) {
  const { isVisible, explorePlans, planId, shouldRemovePlansPrices, speakRow, onChange } = props;
  const { t } = useTranslation('explore_ux');
  const { userPlanId, isFamilyMember } = useExploreUser();
  const allPlans = useAllPlans();
  const list = useRef<FlatList<PlanOption>>(null);
  // Is -1 when planId is absent or not among explorePlans. The row for all plans then counts as
  // selected, and the list does not scroll.
  const selectedIndex = explorePlans.findIndex(({ id }) => id === planId);

  // Waits until the sheet has opened, then puts the selected row in the middle. Closing the sheet
  // or selecting another plan within the delay cancels the pending scroll.
  useEffect(() => {
    if (!isVisible || selectedIndex < 0) return undefined;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: selectedIndex, viewPosition: 0.5 }),
      SCROLL_DELAY,
    );
    return () => clearTimeout(timer);
  }, [isVisible, selectedIndex]);

  function planItem(explorePlan: PlanOption, isSelected: boolean, divided = false) {
    const isUserPlan = explorePlan.id === userPlanId;
    // Family members see plan names without prices. Others get the price per month, unless prices
    // are removed.
    const title = isFamilyMember
      ? explorePlan.name
      : getPlanText({ t, explorePlan }, { priceMonth: true, shouldRemovePlansPrices });
    // A result of speakRow replaces the default as a whole: a role or label it leaves out is not
    // filled in from here.
    const spoken: RowAccessibility = speakRow?.(explorePlan, { isUserPlan, isSelected }) ?? {
      accessibilityRole: 'radio',
      accessibilityLabel: title,
    };
    return (
      <ChoiceRow
        testID={`plan-option-${explorePlan.id}`}
        title={title ?? ''}
        isSelected={isSelected}
        divided={divided}
        onPress={() => onChange(explorePlan)}
        {...spoken}
      >
        {isUserPlan && (
          <Box minHeight={OWN_PLAN_TAG_HEIGHT} justifyContent="flex-end">
            <Tag.Informative small>{t('filters.plan.your_plan')}</Tag.Informative>
          </Box>
        )}
      </ChoiceRow>
    );
  }

  // Has to be as high as HEADER_HEIGHT, 72 + 32 = 104, because the layout places the first plan
  // right below it. The made-up plan is billable and has no price, so getPlanText returns its bare
  // name instead of adding that it is free.
  const planListHeader = (
    <>
      {planItem(
        { id: ALL_PLANS_ID, name: t('filter.all_plans'), isBillable: true },
        selectedIndex < 0,
      )}
      <Box minHeight={SECTION_TITLE_HEIGHT} justifyContent="flex-end" ph="medium">
        <Text.Body2 bold color="text.secondary">
          {t('filter.by_plan')}
        </Text.Body2>
      </Box>
    </>
  );

  // getItemLayout lets scrollToIndex reach rows that are not rendered yet. Suppose the header is
  // shown and the first of three plans is the member's own: the second row starts at 104 + 72 + 1
  // + 26 = 203. The divider condition in renderItem must match the one in getPlanRowLayout, or the
  // offsets drift by 1 for each row.
  return (
    <ModalBottomSheet
      size={allPlans ? 'tall' : 'regular'}
      isVisible={isVisible}
      headerTitle={t('filter_plan.choose_plan')}
      onClose={props.onClose}
    >
      <SheetBody>
        <FlatList
          ref={list}
          data={explorePlans}
          keyExtractor={({ id }) => id}
          ListHeaderComponent={allPlans ? planListHeader : null}
          getItemLayout={(_, index) =>
            getPlanRowLayout(explorePlans, index, { userPlanId, top: allPlans ? HEADER_HEIGHT : 0 })
          }
          renderItem={({ item, index }) =>
            planItem(item, index === selectedIndex, index < explorePlans.length - 1)
          }
        />
      </SheetBody>
    </ModalBottomSheet>
  );
}
