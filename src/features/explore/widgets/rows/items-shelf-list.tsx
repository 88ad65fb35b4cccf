/*
 * Lays out a widget's class slots in a sideways row, by passing the slots that itemsOf picks to
 * WidgetList with a ClassesItem for each.
 */
import { Box } from '@/design-system/kit';
import { ClassesItem } from '../cards/classes-item';
import { itemsOf, type WidgetProps } from '../types';
import { fixedEntries, WidgetList } from './widget-list';

export function ItemsShelfList(widget: WidgetProps) {
  // WidgetList spreads these properties last, so the undefined onScrollEndDrag switches off the
  // widget's own handler here.
  return (
    <WidgetList
      widget={widget}
      items={itemsOf(widget.widgetItems, 'ExploreWidgetSlotV2')}
      gap="small"
      {...fixedEntries(316, 4)}
      keyExtractor={(_, index) => String(index)}
      onScrollEndDrag={undefined}
      renderItem={({ item, index }) => (
        <Box width={296}>
          <ClassesItem {...item} index={index} activitiesLimit={2} onPress={widget.onItemPress} />
        </Box>
      )}
    />
  );
}
