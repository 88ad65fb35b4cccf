/*
 * Draws one row of the page: it looks up the view for the widget's component and hands it the
 * widget, the row's props and shared handlers. A press on an item becomes a navigation with the
 * plan, attempt and entity type that belong to it. The row is memoised on a few props only, and
 * other changes reach it through context.
 */
import { createElement, memo, use } from 'react';
import { Box } from '@/design-system/kit';
import { useConfig } from '@/store';
import type { Widget } from '../../query/types';
import { navigateToItemRoute } from '../../results/navigate-to-entity';
import { Attempt } from '../../state/constants';
import { useAllPlans } from '../../state/hooks';
import { useTrackEvent } from '../../tracking/use-track-event';
import type { PressedItem, RowProps } from '../types';
import { useDragTracking } from '../use-drag-tracking';
import { usePageFacts } from './page-facts';
import { PageWidgets } from './page-widgets';
import { getWidgetComponent } from './registry';

/** What an item is, for widgets that don't say it of all theirs. */
const KINDS: Readonly<Partial<Record<string, string>>> = {
  ExploreWidgetFacilityV2: 'facility',
  ExploreWidgetPersonalTrainerV2: 'pt',
  ExploreWidgetSlotV2: 'slot',
  ExploreWidgetAppV2: 'app',
};

interface Props extends RowProps {
  widget: Widget;
}

function Factory({ widget, ...row }: Props) {
  const { trackEvent } = useTrackEvent();
  const { selectedPlan, attempt, getPlanToNavigation } = usePageFacts();
  // A selected plan takes precedence over the search in all plans.
  const isAllPlans = useAllPlans() && !selectedPlan;
  const showExclusivePartners = Boolean(useConfig('enableExclusivePartners'));
  const onScrollEndDrag = useDragTracking(widget);
  // A lone widget has to fill the screen, because it scrolls by itself.
  const isAlone = use(PageWidgets).length <= 1;

  // The lookup follows the hooks, since an early return before them would change their order.
  const view = getWidgetComponent(widget.component);
  if (!view) return null;

  // The entity type comes from the item, then from its widget, and only then from the item's
  // typename.
  function onItemPress({ index, ...item }: PressedItem) {
    navigateToItemRoute({
      widgetId: widget.id,
      item,
      index,
      trackEvent,
      plan: getPlanToNavigation(item.productPlans).plan,
      selectedPlanId: selectedPlan?.id ?? '',
      attempt: isAllPlans ? Attempt.ALL_PLANS : attempt,
      entityType: item.entityType ?? widget.entityType ?? KINDS[item.__typename ?? ''],
    });
  }

  return (
    <Box
      testID="widget-factory"
      flex={isAlone ? 1 : undefined}
      // A story measures only its card, because that is what becomes smaller.
      onLayout={widget.component === 'STORY' ? undefined : row.onLayout}
    >
      {createElement(view, {
        ...widget,
        ...row,
        showExclusivePartners,
        onItemPress,
        onScrollEndDrag,
      })}
    </Box>
  );
}

/**
 * Handlers, index and items are not compared, so a row may keep old ones. Handlers passed to it
 * must therefore not rely on values from a single render, and a removed item shows only because
 * the views read PageWidgets.
 */
function arePropsEqual(before: Props, after: Props) {
  return (
    before.viewedWidget === after.viewedWidget &&
    before.collapse === after.collapse &&
    before.widget.metadata?.searchId === after.widget.metadata?.searchId &&
    before.widget.metadata?.searchRecommendedId === after.widget.metadata?.searchRecommendedId
  );
}

export const WidgetFactory = memo(Factory, arePropsEqual);
