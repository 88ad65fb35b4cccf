/*
 * Draws a promotional banner as a low row with an icon, two lines of text and an arrow, over a
 * faded picture on the right. The colour, the picture and the texts come from the widget item, and
 * a press reports the item with a fixed origin.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/components/media';
import { PressableOpacity, WidgetImage } from '@/components/result-item';
import { icons, palette } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { ItemOf, PressedItem } from '../types';

interface Props extends ItemOf<'ExploreWidgetDorvenV2'> {
  index?: number;
  isLastItem: boolean;
  isFacilitiesList: boolean;
  onPress?: (item: PressedItem) => void;
}

/**
 * `banner` collects the fields that only the drawing needs. The pressed item is built from the
 * three named ones.
 */
export function PromoItem({ id, entityType, slug, onPress, ...banner }: Props) {
  const { t } = useTranslation('explore_ux');
  // The same colour fills the row and starts the gradient, which hides the picture's left edge.
  // With two different colours a seam would show there.
  const backgroundColor = banner.bannerColor ?? palette.stamina;
  // The larger margins belong to the ends of the list: a banner that is both first and last gets
  // both, and one without an index gets the small top margin.
  const lastMargin = banner.isFacilitiesList ? 'xhuge' : 'xlarge';

  return (
    <Box
      aria-hidden
      mh="small"
      mt={banner.index === 0 ? 'xlarge' : 'xxsmall'}
      mb={banner.isLastItem ? lastMargin : 'xxsmall'}
      bRadius={12}
      elevation="medium"
    >
      <PressableOpacity
        testID="promo-item"
        accessible={false}
        tabIndex={-1}
        onPress={() => onPress?.({ id, entityType, slug, origin: 'explore_promo_item' })}
        style={[styles.row, { backgroundColor }]}
      >
        <Box position="absolute" top={0} right={0} width="50%" height="100%">
          <RemoteImage uri={banner.bannerUrl} flex={1} opacity={0.45} />
          <LinearGradient
            colors={[backgroundColor, 'transparent']}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.6, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        </Box>
        <WidgetImage size={32} variant="square" source={{ uri: banner.iconUrl }} />
        <Box flex={1}>
          <Text.Small inverted bold numberOfLines={1}>
            {t(banner.name ?? '')}
          </Text.Small>
          <Text.Tiny inverted numberOfLines={1}>
            {t(banner.description ?? '')}
          </Text.Tiny>
        </Box>
        <Box>
          <Icon as={icons.ArrowRight} size="medium" fill="white" />
        </Box>
      </PressableOpacity>
    </Box>
  );
}

/**
 * The clipping keeps the picture inside the rounded corners. It is set on the row and not on the
 * outer box with the elevation, because on iOS a view that clips its content also cuts off its own
 * shadow.
 */
const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
});
