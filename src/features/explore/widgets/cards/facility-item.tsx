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

/** It watches the whole answer, so a long list asks once and not for each of its cards. */
export function usePlanTag(showMinimumPlanTag?: boolean | null) {
  const { getCardTag, isExpanded, selectedPlan } = useZeroResults();
  const isShown = isExpanded || !selectedPlan || showMinimumPlanTag;
  return (productPlans?: string[] | null): PlanTag => ({
    text: isShown ? getCardTag(productPlans ?? []) : undefined,
    variant: isExpanded ? 'attention' : 'informative',
  });
}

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
