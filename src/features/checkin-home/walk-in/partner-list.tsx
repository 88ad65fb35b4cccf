/*
 * Draws the nearby partners as a horizontal row of cards and keeps the state that a press on one
 * of them needs. PartnerSelection splits the result of usePartnerSelection: the sheet part goes to
 * ProductsModal, the rest to its child function, which can pass it on to PartnerListContainer. A
 * press on a card runs validateCheckInOnItemPress, and lookingUp comes back as the id of the card
 * to show as loading.
 */
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { Box, useNivra } from '@/design-system/kit';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { send, useTrackings } from '../tracking';
import type { NearbyFeedbackFragment, NearbyPartnerFragment } from './documents.generated';
import { EmptyComponent } from './feedback-cards';
import { PartnerCard, PartnerCardSizes } from './partner-card';
import { ProductsModal } from './products-modal';
import { usePartnerSelection } from './use-partner-selection';

type Selection = Omit<ReturnType<typeof usePartnerSelection>, 'sheet'>;

interface PartnerSelectionProps {
  hasBooking: boolean;
  children: (selection: Selection) => ReactNode;
}

/**
 * Holds the sheet that a press on a partner opens. It is outside the list, which loads again on
 * each return to the tab and would close the sheet.
 */
export function PartnerSelection({ hasBooking, children }: PartnerSelectionProps) {
  const { getWalkInTrackings } = useTrackings();
  // The callback runs once the press has passed the plan and form checks of the hook, so presses
  // that are turned away send no event.
  const { sheet, ...selection } = usePartnerSelection((partner) =>
    send(getWalkInTrackings({ partner, hasBooking }).checkinPartnerSelected),
  );
  return (
    <>
      {children(selection)}
      <ProductsModal {...sheet} />
    </>
  );
}

interface PartnerListProps {
  partners: readonly NearbyPartnerFragment[];
  emptyList?: NearbyFeedbackFragment | null;
  hasBooking: boolean;
  selection: Selection;
}

export function PartnerListContainer(props: PartnerListProps) {
  const { partners, emptyList, hasBooking } = props;
  // lookingUp also goes to the list as extraData, because FlatList would otherwise not draw its
  // rows again when data stays the same.
  const { validateCheckInOnItemPress, lookingUp } = props.selection;
  const { t } = useTranslation('attendance');
  const { spacing } = useNivra();
  const { getWalkInTrackings } = useTrackings();
  // With getItemLayout the list does not measure its items but takes item 3 to start at 3 *
  // length. A change to the card's width or to the padding around it has to be matched here.
  const length = PartnerCardSizes.HORIZONTAL_SIZE + spacing.xxsmall;

  if (partners.length === 0) {
    return (
      <Box pv="small" testID="attendance-walkin-partner-list">
        <EmptyComponent emptyList={emptyList} />
      </Box>
    );
  }
  // React Native's own list, because the app's first screen must not wait for a library.
  return (
    <FlatList
      horizontal
      testID="attendance-walkin-partner-list"
      role="list"
      accessible={os === 'android'}
      accessibilityLabel={t('accessibility.list_studios')}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={4}
      data={partners}
      extraData={lookingUp}
      keyExtractor={({ id }) => id}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ padding: spacing.small }}
      onScrollEndDrag={() => send(getWalkInTrackings({ hasBooking }).checkinPartnerScrolled)}
      renderItem={({ item, index }) => (
        <Box role="listitem" ph="xxxsmall">
          <WhatCanBeDrawn data={item}>
            <PartnerCard
              partner={item}
              index={index}
              total={partners.length}
              loading={lookingUp === item.id}
              onPress={() => validateCheckInOnItemPress(item)}
            />
          </WhatCanBeDrawn>
        </Box>
      )}
    />
  );
}
