/*
 * Draws a widget's cluster cards as a horizontal list that snaps from card to card. The list
 * reports which cards are in view, the first of them becomes the active one, and only that card is
 * told to animate. A card's press opens Explore with the card's filters, while an icon's press
 * goes to the widget's own handler.
 */
import { useCallback, useState } from 'react';
import { FlatList, useWindowDimensions, type ViewToken } from 'react-native';
import { Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { Divisor } from '../divisor';
import { usePageFacts } from '../list/page-facts';
import { itemsOf, type WidgetProps } from '../types';
import { readFilters, useNavigateToExploreWidget } from '../widget-filters';
import { CardItem, type Cluster } from './card-item';
import { CARD_GAP, CARD_HORIZONTAL_MARGIN, getCardItemWidth } from './measures';

/**
 * Kept outside the component, because `FlatList` does not accept a new configuration after it has
 * been mounted.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 50 };
const content = { paddingHorizontal: CARD_HORIZONTAL_MARGIN, paddingBottom: 24 };

export function ClusterItemsList(widget: WidgetProps) {
  const { t } = useTranslation('explore_ux');
  const { selectedPlan } = usePageFacts();
  const { navigateToFilter } = useNavigateToExploreWidget();
  // On a screen 390 wide a card is 390 - 2 * 20 = 350 wide, and with the gap of 16 the list snaps
  // at 0, 366, 732 and so on.
  const width = getCardItemWidth(useWindowDimensions().width);
  const cards = itemsOf(widget.widgetItems, 'ExploreWidgetClusterV2');
  const [activeId, setActiveId] = useState(cards[0]?.id);

  // The empty dependencies keep the function the same, since `FlatList` throws an error if it
  // changes.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems: [first] }: { viewableItems: ViewToken<Cluster>[] }) => {
      // With no card in view, the last active one stays active.
      if (first) setActiveId(first.item.id);
    },
    [],
  );

  // This return must stay below the hooks.
  if (cards.length === 0) return null;
  return (
    <>
      <Text.Body2 bold accessibilityRole="header" ph="medium" pv="large">
        {t(widget.title ?? '', { planName: selectedPlan?.title })}
      </Text.Body2>
      <FlatList
        horizontal
        testID={`widget-${widget.id}`}
        data={cards}
        decelerationRate="fast"
        snapToOffsets={cards.map((_, index) => index * (width + CARD_GAP))}
        scrollEnabled={cards.length > 1}
        removeClippedSubviews
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={content}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        onScrollEndDrag={widget.onScrollEndDrag}
        renderItem={({ item }) => (
          <CardItem
            card={item}
            width={width}
            isLast={cards.length === 1}
            active={item.id === activeId}
            onItemPress={widget.onItemPress}
            onCardPress={() => navigateToFilter(readFilters(item.filters), widget)}
          />
        )}
      />
      <Divisor visible={widget.hasDivisor} />
    </>
  );
}
