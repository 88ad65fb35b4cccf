/*
 * Draws the pieces of a badge grid: a pressable tile for one badge, a locked teaser for the empty
 * list, and a skeleton for the time of loading. The tile and the skeleton share one cell style and
 * the same column count, so that the placeholders stand about where the tiles will appear. The
 * teaser instead breaks out of the grid's side insets to use the full width. None of them loads
 * data; the tile hands its badge back through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationHeader } from '@/components/headers';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon, Skeleton, Text, waiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { ComingSoonPicture } from '../../shared/drawings';
import { type Badge, BadgePicture, BadgeTitle } from '../shared';

export const NUMBER_OF_COLUMNS = 3;
export const GRID_INSETS = { paddingLeft: 20, paddingRight: 12 };

const ITEM_SIZE = 136;
const BADGE_SIZE = 96;
const BOX_HEIGHT = 268;
/**
 * Nine placeholders fill three rows at three columns. The positions never change, so they can
 * serve as keys.
 */
const PLACEHOLDERS = Array.from({ length: 9 }, (_, position) => position);

/**
 * Spread into both the tile and its placeholder, so a change of margin here moves both together.
 */
const cell = { alignItems: 'center', mv: 'large', mr: 'xxsmall' } as const;

export function BadgeItem({ item, onPress }: { item: Badge; onPress: (badge: Badge) => void }) {
  return (
    <Box {...cell}>
      <PressableOpacity style={styles.tile} onPress={() => onPress(item)}>
        <BadgePicture uri={item.imageUrl} size={BADGE_SIZE} />
        <BadgeTitle title={item.title} />
      </PressableOpacity>
    </Box>
  );
}

export function ComingSoon() {
  const { t } = useTranslation('badges');
  // The negative margins of 20 and 12 cancel GRID_INSETS, so this must sit inside a container that
  // has those insets; elsewhere it would stick out at the sides.
  return (
    <Box ml={-GRID_INSETS.paddingLeft} mr={-GRID_INSETS.paddingRight}>
      <Box height="xsmall" bg="clearNew" />
      <Box
        height={BOX_HEIGHT}
        alignItems="center"
        justifyContent="center"
        gap="xxsmall"
        ph="medium"
      >
        <View style={StyleSheet.absoluteFill} aria-hidden>
          <ComingSoonPicture />
        </View>
        <Icon as={icons.LockOnFilled} size={24} testID="lock-icon" />
        <Text.Body1 bold>{t('badge_list.empty_state.title')}</Text.Body1>
        <Text.Body2 textAlign="center">{t('badge_list.empty_state.description')}</Text.Body2>
      </Box>
    </Box>
  );
}

export function LoadingSkeleton() {
  // Each placeholder is 100 / 3 - 0.01, about 33.32% wide. Three of them take 99.97% of the row,
  // which leaves room for rounding; at a full third, the last one could wrap onto the next row.
  return (
    <Box flex={1} bg="white">
      <NavigationHeader background="white" />
      <View testID="badges-list-loading" style={styles.placeholders} {...waiting()}>
        {PLACEHOLDERS.map((position) => (
          <Box key={position} width={`${100 / NUMBER_OF_COLUMNS - 0.01}%`}>
            <Box {...cell} gap="small" pt="xxsmall">
              <Skeleton type="circular" width={80} height={80} />
              <Skeleton type="text" variant="exception" width={80} />
            </Box>
          </Box>
        ))}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  tile: { width: '100%', maxWidth: ITEM_SIZE, alignItems: 'center', gap: 8 },
  placeholders: { ...GRID_INSETS, flexDirection: 'row', flexWrap: 'wrap' },
});
