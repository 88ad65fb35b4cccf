/*
 * Draws the results of one widget with a header and a footer, in one of two ways. Alone on the
 * page it is a recycling list that scrolls by itself; among other widgets it is a plain run of
 * rows within the page's own list. Both ways use the same renderItem, which picks the card by the
 * item's typename and passes presses and closings to the handlers of the widget.
 */
import { Fragment, use } from 'react';
import { BookingPaywallBanner } from '@/components/booking-paywall-banner';
import { Box, Text } from '@/design-system/kit';
import { FlashList } from '@/platform/flash-list';
import type { WidgetItem } from '../../query/types';
import { WIDGET_IDS } from '../../results/widget-ids';
import { EntityType } from '../../state/constants';
import { ClassesItem } from '../cards/classes-item';
import { FacilityItem, usePlanTag } from '../cards/facility-item';
import { PromoItem } from '../cards/promo-item';
import { AppsItem, PersonalTrainer } from '../cards/simple-items';
import { usePageFacts } from '../list/page-facts';
import { PageWidgets } from '../list/page-widgets';
import { QuerySuggestions } from '../terms/query-suggestions';
import type { WidgetProps } from '../types';
import { getItemType, keyExtractor, PROMOTIONAL_BANNER_RESULT_LIST } from './item-types';

/**
 * Otherwise the list would keep the first visible row in its place, and new results would start
 * scrolled.
 */
const FROM_THE_TOP = { disabled: true };

/**
 * The banner depends only on the id, so classes show it even if the page has no header text for
 * them.
 */
function Header({ id }: { id: string }) {
  const { header, subHeader } = usePageFacts().getPropertiesFacility(id);
  return (
    <>
      {id === WIDGET_IDS.CLASSES_RESULT && <BookingPaywallBanner />}
      {header ? (
        <Box ph="medium" pt="large" gap="xxxsmall">
          {subHeader ? <Text.Body2 color="text.secondary">{subHeader}</Text.Body2> : null}
          <Text.Body2 bold accessibilityRole="header">
            {header}
          </Text.Body2>
        </Box>
      ) : null}
    </>
  );
}

/** A list of partners, classes, trainers or apps. */
export function ResultList(widget: WidgetProps) {
  const { id, onItemPress } = widget;
  const page = use(PageWidgets);
  // The page's copy comes first, because the memoised row keeps its old widget after an item has
  // been removed. The widget's own items serve if the page doesn't hold this id.
  const items = page.find((each) => each.id === id)?.widgetItems ?? widget.widgetItems;
  const tagFor = usePlanTag(widget.showMinimumPlanTag);

  function renderCard(item: WidgetItem, index: number) {
    const next = items[index + 1];
    // A card has a divider only if another card follows: in a list of partner, banner, partner,
    // neither partner gets one, as the first precedes the banner and the second is last. The
    // position passed on counts from 1, unlike index.
    const row = {
      index,
      divided: next && getItemType(next) !== PROMOTIONAL_BANNER_RESULT_LIST,
      showExclusivePartners: widget.showExclusivePartners,
      showRating: widget.showRating,
      showRatingCount: true,
      ratingPosition: 'bottom',
      currentIndex: index + 1,
      totalItems: items.length,
      onPress: onItemPress,
    } as const;
    // An item of another kind draws no card, though renderItem still wraps it in its padded box.
    switch (item.__typename) {
      case 'ExploreWidgetFacilityV2':
        return <FacilityItem {...item} {...row} tag={tagFor(item.productPlans)} />;
      case 'ExploreWidgetSlotV2':
        return <ClassesItem {...item} {...row} />;
      case 'ExploreWidgetPersonalTrainerV2':
        return <PersonalTrainer {...item} {...row} />;
      case 'ExploreWidgetAppV2':
        return <AppsItem {...item} {...row} />;
      default:
        return null;
    }
  }

  function renderItem({ item, index }: { item: WidgetItem; index: number }) {
    // Promotions and suggestions return early, because they go without the padding that the cards
    // share.
    if (item.__typename === 'ExploreWidgetDorvenV2') {
      return (
        <PromoItem
          {...item}
          index={index}
          isLastItem={index === items.length - 1}
          isFacilitiesList={widget.entityType === EntityType.FACILITY}
          onPress={onItemPress}
        />
      );
    }
    // Rows are reused, so the key makes another suggestion item mount anew instead of taking over
    // the state of the one before. Closing passes both ids, as an item is removed within its
    // widget.
    if (item.__typename === 'ExploreWidgetQuerySuggestionResultList') {
      return (
        <QuerySuggestions
          {...item}
          key={item.id}
          marginTop="medium"
          onCloseWidget={(itemId) => widget.onCloseWidgetItem(id, itemId)}
        />
      );
    }
    const isFirstClassItem = index === 0 && id === WIDGET_IDS.CLASSES_RESULT;
    return (
      <Box pl="medium" pt={isFirstClassItem ? 'small' : 'large'}>
        {renderCard(item, index)}
      </Box>
    );
  }

  const header = <Header id={id} />;
  // Without offer details the last result gets more room below it.
  const footer = <Box height={widget.isOfferDetailsAvailable ? 'medium' : 'xhuge'} />;

  // Among other widgets the results scroll with the page, so they are no list of their own.
  if (page.length > 1) {
    return (
      <>
        {header}
        {items.map((item, index) => (
          <Fragment key={keyExtractor(item)}>{renderItem({ item, index })}</Fragment>
        ))}
        {footer}
      </>
    );
  }

  // The item type keeps a reused row to items of its own kind, so a card isn't rebuilt as a
  // banner.
  return (
    <FlashList
      testID="result-list"
      data={items}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      getItemType={getItemType}
      maintainVisibleContentPosition={FROM_THE_TOP}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onScrollEndDrag={widget.onScrollEndDrag}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
    />
  );
}
