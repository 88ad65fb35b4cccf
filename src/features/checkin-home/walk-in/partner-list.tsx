import { FlatList } from 'react-native';
import { Box, useNivra } from '@/design-system/kit';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { send, useTrackings } from '../tracking';
import type { NearbyFeedbackFragment, NearbyPartnerFragment } from './documents.generated';
import { EmptyComponent } from './feedback-cards';
import { PartnerCard, PartnerCardSizes } from './partner-card';
import { ProductsModal } from './products-modal';
import { usePartnerSelection } from './use-partner-selection';

interface PartnerListProps {
  partners: readonly NearbyPartnerFragment[];
  emptyList?: NearbyFeedbackFragment | null;
  hasBooking: boolean;
}

export function PartnerListContainer({ partners, emptyList, hasBooking }: PartnerListProps) {
  const { t } = useTranslation('attendance');
  const { spacing } = useNivra();
  const { getWalkInTrackings } = useTrackings();
  const { validateCheckInOnItemPress, lookingUp, sheet } = usePartnerSelection((partner) =>
    send(getWalkInTrackings({ partner, hasBooking }).checkinPartnerSelected),
  );
  const length = PartnerCardSizes.HORIZONTAL_SIZE + spacing.xxsmall;

  if (partners.length === 0) {
    return (
      <Box pv="small" testID="attendance-walkin-partner-list">
        <EmptyComponent emptyList={emptyList} />
      </Box>
    );
  }
  return (
    <>
      {/* The framework's own list: the app's first screen does not wait for a library. */}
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
            <PartnerCard
              partner={item}
              index={index}
              total={partners.length}
              loading={lookingUp === item.id}
              onPress={() => validateCheckInOnItemPress(item)}
            />
          </Box>
        )}
      />
      <ProductsModal {...sheet} />
    </>
  );
}
