/*
 * Draws the frame that the explore rows share: an optional sub-header, the title, a "See all"
 * button, a horizontal list, and below it the map picture and a divider. Callers pass the widget
 * for these parts and, separately, the items to scroll with their renderItem; other list
 * properties go through to the list. The widget's filters feed both the button and the map
 * picture, and the page facts supply the sub-header, the plan's name and the entity type.
 */
import { type FlatListProps, useWindowDimensions } from 'react-native';
import { Box, Button, List, Text, useNivra } from '@/design-system/kit';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { EntityType } from '../../state/constants';
import { Divisor } from '../divisor';
import { usePageFacts } from '../list/page-facts';
import type { WidgetProps } from '../types';
import { readFilters, useNavigateToExploreWidget } from '../widget-filters';
import { ImageMap } from './image-map';

export const COLUMN_WIDTH = 228;

/** List properties for items of the same width, which then need no measuring. */
export const fixedEntries = (length: number, batch: number) => ({
  initialNumToRender: batch,
  maxToRenderPerBatch: batch,
  // An item's offset is its index times the length: with fixedEntries(316, 4), item 3 starts at
  // 948.
  getItemLayout: (_: unknown, index: number) => ({ length, offset: length * index, index }),
});

function SeeAllButton({ widget, entityType }: { widget: WidgetProps; entityType: string }) {
  const { t } = useTranslation('explore_ux');
  const { navigateToFilter } = useNavigateToExploreWidget({ isSeeAll: true });
  const title = widget.title ?? '';
  // Slots use a title key of their own, while other types have theirs built from the type. The key
  // is translated for the hint below.
  const kind =
    entityType === EntityType.SLOT ? 'widgets.classes.title' : `autocomplete.${entityType}`;
  return (
    <Button.Link
      small
      secondary
      testID={`see-all-${title.toLowerCase()}`}
      hitSlop={20}
      accessibilityLabel={t('widgets.see_all')}
      accessibilityHint={t('accessibility.button_see_all_hint', {
        type_item: t(kind),
        type_widget: t(title),
      })}
      onPress={() => navigateToFilter(readFilters(widget.filters), widget)}
    >
      {t('widgets.see_all')}
    </Button.Link>
  );
}

interface Props<Entry> extends Omit<FlatListProps<Entry>, 'data'> {
  widget: WidgetProps;
  /**
   * Can differ from the widget's own items, as with the columns of a grid.
   */
  items: Entry[];
  gap?: 'small' | 'medium';
  /** Leaves room for badges above the items. */
  hasBadge?: boolean;
  /** Adds space at the end, so that the last column can scroll to the left edge. */
  extraPaddingRight?: boolean;
  noPaddingBottom?: boolean;
}

/** A row that scrolls sideways, with a title, "See all" and a picture of the map. */
export function WidgetList<Entry>({
  widget,
  items,
  gap = 'medium',
  hasBadge,
  extraPaddingRight,
  noPaddingBottom,
  ...list
}: Props<Entry>) {
  const { t } = useTranslation('explore_ux');
  const { spacing } = useNivra();
  const { width } = useWindowDimensions();
  const { widgets, metadata, selectedPlan, getPropertiesFacility } = usePageFacts();
  const { subHeader } = getPropertiesFacility(widget.id);
  // The type comes from the page's widget with the same id, not from the property, in which Grid
  // passes null. Without a match, APP is used.
  const entityType = widgets.find(({ id }) => id === widget.id)?.entityType ?? EntityType.APP;
  // An empty list hides the button, but not the map picture.
  const filters = readFilters(widget.filters);

  // The list properties are spread last, so a caller's value wins over those set here, even an
  // undefined one. The spoken quantity counts the widget's items, so a grid announces its entries
  // and not its columns. With a window width of 390 and a medium spacing of, say, 20, the extra
  // padding is 390 - 228 - 20 = 142: scrolled to the end, the last column starts at 20, as the
  // first does at rest.
  return (
    <>
      <Box ph="medium" pt="large" pb={hasBadge ? 'medium' : 'large'}>
        {subHeader ? <Text.Body2 mb="small">{subHeader}</Text.Body2> : null}
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="small">
          <Text.Body2 bold accessibilityRole="header" flexShrink={1}>
            {t(widget.title ?? '', { planName: selectedPlan?.title })}
          </Text.Body2>
          {filters.length > 0 && <SeeAllButton widget={widget} entityType={entityType} />}
        </Box>
      </Box>
      <List
        horizontal
        data={items}
        testID={`widget-${widget.id}`}
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews
        accessible={os === 'android'}
        accessibilityRole="list"
        accessibilityLabel={t('accessibility.list_items', { quantity: widget.widgetItems.length })}
        onScrollEndDrag={widget.onScrollEndDrag}
        contentContainerStyle={{
          gap: spacing[gap],
          paddingTop: hasBadge ? spacing.xxxsmall : 0,
          paddingBottom: noPaddingBottom ? 0 : spacing.large,
          paddingLeft: spacing.medium,
          paddingRight: extraPaddingRight ? width - COLUMN_WIDTH - spacing.medium : spacing.medium,
        }}
        {...list}
      />
      {widget.hasMapImage && !metadata.enableMapFloatButton && <ImageMap filters={filters} />}
      <Divisor visible={widget.hasDivisor} />
    </>
  );
}
