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
  // Left out with a screen reader, which would read each new picture aloud.
  const isScreenReaderOn = useAccessibility(accessibilityKinds.screenReader);
  if (isScreenReaderOn) return null;
  // The end of the page has more space, for the offer's button.
  const isClear = widget.isOfferDetailsAvailable || widget.hasDivisor;
  const isFlush = widget.hasDateFilter || widget.index === 0;
  // A plain view among other widgets: in a browser a nested list would search for its scroll view
  // forever.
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
