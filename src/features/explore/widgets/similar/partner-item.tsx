/*
 * Draws one similar partner as a card that is a single button: a photo with an optional round logo
 * on it, and below it the name, rating and distance.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/components/media';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { formatRating } from '@/shell/numbers';
import { Distance } from '../rows/distance';
import type { ItemOf } from '../types';

/**
 * The callback takes no arguments, because the parent binds the item and its index.
 */
type Props = ItemOf<'ExploreWidgetSimilarPartners'> & { onItemPress: () => void };

export function PartnerItem({ photo, logo, name, rating, formattedDistance, onItemPress }: Props) {
  // A missing rating and a rating of 0 both show as a dash.
  const figure = rating ? formatRating(rating) : '-';
  // The order in the photo box matters: the gradient covers the photo, and the logo comes after it
  // and so isn't darkened. The shade runs from 65% black at the top to nothing at 84% of the
  // height, which is 126 of 150, so the logo, from 12 to 44, has a dark ground.
  return (
    <PressableOpacity onPress={onItemPress}>
      <Box width={120} gap="xxxsmall">
        <Box height={150} mb="xxxsmall" bRadius="regular" overflow="hidden" bg="clear">
          <RemoteImage uri={photo} flex={1} />
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.65)', 'transparent']}
            locations={[0.01, 0.84]}
            style={StyleSheet.absoluteFill}
          />
          {logo ? (
            <RemoteImage
              uri={logo}
              position="absolute"
              top={12}
              left={12}
              width={32}
              height={32}
              bRadius="circle"
              borderWidth="small"
              borderColor="white"
            />
          ) : null}
        </Box>
        <Text.Overline bold numberOfLines={1}>
          {name}
        </Text.Overline>
        <Box flexDirection="row" alignItems="center" gap="xxxsmall">
          <Icon as={icons.StarFilled} size="xsmall" fill="energy" />
          <Text.Caption mr="xxxsmall">{figure}</Text.Caption>
          <Distance small text={formattedDistance} />
        </Box>
      </Box>
    </PressableOpacity>
  );
}
