import { FlatList } from 'react-native';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import { keyExtractor } from '../result-list/item-types';
import { itemsOf, type WidgetProps } from '../types';
import { StoryItem } from './story-item';

const StorySeparatorComponent = () => <Box height="large" />;

export function StoryList(widget: WidgetProps) {
  // Pictures that move on by themselves would talk over everything else.
  const isScreenReaderOn = useAccessibility(accessibilityKinds.screenReader);
  if (isScreenReaderOn) return null;
  // Only the end of the page has to clear the offer's button.
  const isClear = widget.isOfferDetailsAvailable || widget.hasDivisor;
  const isFlush = widget.hasDateFilter || widget.index === 0;
  return (
    <FlatList
      data={itemsOf(widget.widgetItems, 'ExploreWidgetStoryV2')}
      keyExtractor={keyExtractor}
      initialNumToRender={7}
      maxToRenderPerBatch={7}
      windowSize={11}
      removeClippedSubviews
      ItemSeparatorComponent={StorySeparatorComponent}
      ListHeaderComponent={<Box height={isFlush ? 0 : 'xlarge'} />}
      ListFooterComponent={<Box height={isClear ? 'medium' : 'xhuge'} />}
      renderItem={({ item }) => <StoryItem {...item} parent={widget} />}
    />
  );
}
