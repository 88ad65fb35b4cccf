/*
 * Draws the card of a facility and works out the plan tag on it. The list calls `usePlanTag` once,
 * applies the returned function to each card's `productPlans` and passes the result in as `tag`,
 * so the card itself reads no search data.
 */
import { ResultItem } from '@/components/result-item';
import { useZeroResults } from '../../results/use-zero-results';
import type { CardProps } from './card-props';

type FacilityItemProps = CardProps<{
  activities?: unknown;
  distance?: number | null;
  formattedDistance?: string | null;
  formattedHour?: string | null;
  showIcon?: boolean;
  showMinimumPlanTag?: boolean | null;
}>;

type PlanTag = { text?: string | null; variant: 'attention' | 'informative' };

/**
 * The tag with the cheapest plan. Call it once for a list and not for each card, because it watches
 * the whole answer.
 */
export function usePlanTag(showMinimumPlanTag?: boolean | null) {
  const { getCardTag, isExpanded, selectedPlan } = useZeroResults();
  // The tag loses its text only if the results are not expanded, a plan is selected and
  // `showMinimumPlanTag` is not set.
  const isShown = isExpanded || !selectedPlan || showMinimumPlanTag;
  // Missing plans count as an empty list.
  return (productPlans?: string[] | null): PlanTag => ({
    text: isShown ? getCardTag(productPlans ?? []) : undefined,
    variant: isExpanded ? 'attention' : 'informative',
  });
}

/**
 * `tag` is taken out first, so that it is not spread into `ResultItem` with the card's properties.
 */
export function FacilityItem({ tag, ...props }: FacilityItemProps & { tag: PlanTag }) {
  return (
    <ResultItem
      {...props}
      type="facility"
      showAttendances={false}
      onPress={() => props.onPress?.(props)}
    >
      <ResultItem.Entrances
        distance={props.formattedDistance}
        schedule={props.formattedHour}
        showIcon={props.showIcon}
        iconColor="text.secondary"
      />
      <ResultItem.Activities data={props.activities} />
      <ResultItem.Tag variant={tag.variant}>{tag.text}</ResultItem.Tag>
    </ResultItem>
  );
}
