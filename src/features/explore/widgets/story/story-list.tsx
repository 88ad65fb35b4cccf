import { use } from 'react';
import { ScrollView, View } from 'react-native';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import { PageWidgets } from '../list/page-widgets';
import { keyExtractor } from '../result-list/item-types';
import { itemsOf, type WidgetProps } from '../types';
import { StoryItem } from './story-item';

export function StoryList(widget: WidgetProps) {
  const isAlone = use(PageWidgets).length <= 1;
  // Pictures that move on by themselves would talk over everything else.
  const isScreenReaderOn = useAccessibility(accessibilityKinds.screenReader);
  if (isScreenReaderOn) return null;
  // Only the end of the page has to clear the offer's button.
  const isClear = widget.isOfferDetailsAvailable || widget.hasDivisor;
  const isFlush = widget.hasDateFilter || widget.index === 0;
  // In a browser a list within the page's list would look for its own scroll view for ever.
  const Column = isAlone ? ScrollView : View;
  return (
    <Column>
      <Box gap="large" pt={isFlush ? 0 : 'xlarge'} pb={isClear ? 'medium' : 'xhuge'}>
        {itemsOf(widget.widgetItems, 'ExploreWidgetStoryV2').map((item) => (
          <StoryItem key={keyExtractor(item)} {...item} parent={widget} />
        ))}
      </Box>
    </Column>
  );
}
