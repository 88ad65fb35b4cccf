/*
 * Shows a widget's entries in columns of several rows that scroll sideways and snap to a column.
 * Grid splits the flat list of entries with the helpers from multi-line-layout, gives the columns
 * to WidgetList as its items, and draws a MultiLineItem for each entry of a column. The two
 * exports differ in the shape of the pictures alone.
 */
import {
  BrandBadge,
  PartnerRating,
  PressableOpacity,
  ResultItem,
  WidgetImage,
} from '@/components/result-item';
import { DIMENS } from '@/components/style-constants';
import { Box, Text } from '@/design-system/kit';
import { EntityType } from '../../state/constants';
import type { WidgetProps } from '../types';
import { Distance } from './distance';
import { type Entry, entriesOf, type Shape } from './entries';
import { arrangeMultiLineItems, getMultilineWidgetLayout } from './multi-line-layout';
import { useEntryLabel } from './use-entry-label';
import { COLUMN_WIDTH, fixedEntries, WidgetList } from './widget-list';

/**
 * The distance between two snap points, 16 more than COLUMN_WIDTH: columns 0, 1 and 2 snap at 0,
 * 244 and 488. A new column width needs a new value here.
 */
const SNAP = 244;
const DOT = '·';

interface ItemProps {
  widget: WidgetProps;
  entry: Entry;
  /** The index of the item's column. */
  index: number;
  variant: Shape;
}

function MultiLineItem({ widget, entry, index, variant }: ItemProps) {
  const labelOf = useEntryLabel(widget);
  const isApp = widget.entityType === EntityType.APP;
  // Apps list their categories, PT entries their activities, and entries of other types pass
  // undefined.
  const trained = widget.entityType === EntityType.PT ? entry.activities : undefined;
  // The badge needs three things at once: the widget's switch, this one widget id and a
  // contractual exclusivity on the entry itself.
  const hasBadge =
    widget.showExclusivePartners &&
    widget.id === 'EXCLUSIVE_PARTNERS' &&
    entry.exclusivity?.isContractual;

  // Entries of the same column report the same index when pressed. The dot separates rating and
  // distance, so it needs both the widget's showRating and a distance text.
  return (
    <PressableOpacity
      activeOpacity={DIMENS.activeOpacity}
      accessibilityLabel={labelOf(entry)}
      onPress={() => widget.onItemPress({ ...entry, index })}
    >
      <Box flexDirection="row" alignItems="center" gap="xsmall" width={COLUMN_WIDTH}>
        <WidgetImage
          size={48}
          variant={variant}
          scale={isApp ? 1.04 : 1}
          source={{ uri: entry.imageUrl }}
        />
        <Box accessible flex={1}>
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Text.Body1 bold numberOfLines={1} flexShrink={1}>
              {entry.name}
            </Text.Body1>
            {hasBadge && <BrandBadge testID="exclusive-badge" />}
          </Box>
          <ResultItem.Activities data={isApp ? entry.categories : trained} limit={2} />
          <Box flexDirection="row" alignItems="center" gap="xxsmall" mt="xxxsmall">
            <PartnerRating tags={entry.tags} rating={entry.rating} showRating={widget.showRating} />
            {widget.showRating && entry.formattedDistance ? (
              <Text.Body2 color="text.secondary">{DOT}</Text.Body2>
            ) : null}
            <Distance text={entry.formattedDistance} />
          </Box>
        </Box>
      </Box>
    </PressableOpacity>
  );
}

function Grid({ variant, ...widget }: WidgetProps & { variant: Shape }) {
  const entries = entriesOf(widget.widgetItems);
  // Ten entries with a size of 3 columns and 2 rows get 4 rows, so the columns hold 4, 4 and 2.
  const columns = arrangeMultiLineItems(getMultilineWidgetLayout(widget.size, entries), entries);
  // WidgetList gets a copy without the entity type, while the cells use the widget as it came in,
  // because their labels and activities depend on that type. An empty column would have no first
  // id, so its key falls back to the index.
  return (
    <WidgetList
      widget={{ ...widget, entityType: null }}
      items={columns}
      gap="small"
      extraPaddingRight
      noPaddingBottom
      {...fixedEntries(COLUMN_WIDTH, 4)}
      disableVirtualization
      snapToOffsets={columns.map((_, index) => index * SNAP)}
      snapToAlignment="center"
      decelerationRate="fast"
      keyExtractor={([first], index) => first?.id ?? String(index)}
      renderItem={({ item: column, index }) => (
        <Box gap="large" pb="large">
          {column.map((entry) => (
            <MultiLineItem key={entry.id} {...{ widget, entry, index, variant }} />
          ))}
        </Box>
      )}
    />
  );
}

export const MultiLineItemsList = {
  Square: (widget: WidgetProps) => <Grid {...widget} variant="square" />,
  Circle: (widget: WidgetProps) => <Grid {...widget} variant="circle" />,
};
