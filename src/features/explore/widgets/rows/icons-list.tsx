/*
 * Draws partners, trainers and apps as a row of icons with name, rating and distance. The two
 * exported widgets differ only in the shape that they pass to the shared component, which turns
 * the widget's items into entries and leaves the layout to WidgetList. Each icon handles its own
 * press through the widget's handler.
 */
import { PartnerRating, PressableOpacity, WidgetImage } from '@/components/result-item';
import { DIMENS } from '@/components/style-constants';
import { Box, Text } from '@/design-system/kit';
import type { WidgetProps } from '../types';
import { Distance } from './distance';
import { type Entry, entriesOf, type Shape } from './entries';
import { useEntryLabel } from './use-entry-label';
import { fixedEntries, WidgetList } from './widget-list';

/**
 * All three conditions must hold. The list asks this for its entries and each icon for itself, so
 * room for a badge and the badge itself go by the same rule.
 */
const shouldRenderExclusiveBadge = (widget: WidgetProps, { exclusivity }: Entry) =>
  widget.showExclusivePartners &&
  widget.component === 'SQUARE_ICONS_LIST' &&
  Boolean(exclusivity?.isContractual);

interface ItemProps {
  widget: WidgetProps;
  entry: Entry;
  index: number;
  variant: Shape;
}

/**
 * The press hands over the entry together with its index, which the entry itself doesn't hold but
 * the handler needs for navigation.
 */
function IconItem({ widget, entry, index, variant }: ItemProps) {
  const labelOf = useEntryLabel(widget);
  return (
    <PressableOpacity
      activeOpacity={DIMENS.activeOpacity}
      accessibilityLabel={labelOf(entry)}
      onPress={() => widget.onItemPress({ ...entry, index })}
    >
      <Box width={64} alignItems="center" gap="xxxsmall">
        <Box minHeight={108} alignItems="center" gap="xxsmall">
          <WidgetImage
            size={64}
            variant={variant}
            source={{ uri: entry.imageUrl }}
            shouldRenderBadge={shouldRenderExclusiveBadge(widget, entry)}
          />
          {/* Wider than the icon, so that long words fit into a line. */}
          <Text.Caption width={80} maxWidth={80} textAlign="center" numberOfLines={2}>
            {entry.name}
          </Text.Caption>
        </Box>
        <PartnerRating
          bold
          tags={entry.tags}
          rating={entry.rating}
          showRating={widget.showRating}
          enableRatingFallback={Boolean(widget.enableRatingFallback)}
        />
        <Distance small text={entry.formattedDistance} />
      </Box>
    </PressableOpacity>
  );
}

/**
 * Only WidgetList gets the widget without its entity type; the icons receive it unchanged. One
 * entry with a badge is enough to set hasBadge for the whole list.
 */
function IconsListComponent({ variant, ...widget }: WidgetProps & { variant: Shape }) {
  const entries = entriesOf(widget.widgetItems);
  return (
    <WidgetList
      widget={{ ...widget, entityType: null }}
      items={entries}
      hasBadge={entries.some((entry) => shouldRenderExclusiveBadge(widget, entry))}
      {...fixedEntries(84, 7)}
      renderItem={({ item, index }) => (
        <IconItem widget={widget} entry={item} index={index} variant={variant} />
      )}
    />
  );
}

export const IconsListWidget = {
  Square: (widget: WidgetProps) => <IconsListComponent {...widget} variant="square" />,
  Circle: (widget: WidgetProps) => <IconsListComponent {...widget} variant="circle" />,
};
