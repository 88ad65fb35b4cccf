/*
 * Shows a widget's entries as one sideways row of picture, name and short text, by turning the
 * widget's items into entries and handing them to WidgetList, which draws the title and scrolls.
 */
import { PressableOpacity, WidgetImage } from '@/components/result-item';
import { DIMENS } from '@/components/style-constants';
import { Box, Text } from '@/design-system/kit';
import type { WidgetProps } from '../types';
import { type Entry, entriesOf } from './entries';
import { fixedEntries, WidgetList } from './widget-list';

function Item({ entry, onPress }: { entry: Entry; onPress: () => void }) {
  // The width is fixed because Square tells the list a fixed length for each item; change them
  // together.
  return (
    <PressableOpacity activeOpacity={DIMENS.activeOpacity} onPress={onPress}>
      <Box flexDirection="row" gap="small" width={296} minHeight={60}>
        <WidgetImage size={48} variant="square" source={{ uri: entry.imageUrl }} />
        <Box accessible flex={1}>
          <Text.Medium numberOfLines={1}>{entry.name}</Text.Medium>
          <Text.Tiny numberOfLines={2} mt="xxxsmall" color="text.secondary">
            {entry.title}
          </Text.Tiny>
        </Box>
      </Box>
    </PressableOpacity>
  );
}

function Square(widget: WidgetProps) {
  // The index is added on a press, so the handler learns the position as well as the entry.
  return (
    <WidgetList
      widget={widget}
      items={entriesOf(widget.widgetItems)}
      gap="small"
      {...fixedEntries(316, 4)}
      renderItem={({ item, index }) => (
        <Item entry={item} onPress={() => widget.onItemPress({ ...item, index })} />
      )}
    />
  );
}

export const ItemsList = { Square };
