/*
 * Draws a partner's picture as a pressable square card, with a building icon handed to the image
 * as its fallback.
 */
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/components/media';
import { icons } from '@/design-system/assets';
import { Box, Icon } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';

/**
 * Used for both width and height, which keeps the card square.
 */
const SIZE = 96;

interface CardImageProps {
  imageUrl?: string | null;
  name?: string | null;
  onCardPress: () => void;
}

export function CardImage({ imageUrl, name, onCardPress }: CardImageProps) {
  // `name` serves only as the label for screen readers. A null name becomes undefined, because the
  // label prop takes no null.
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={name ?? undefined}
      style={styles.card}
      onPress={onCardPress}
    >
      <Box elevation="small" bRadius="regular" bg="white">
        <RemoteImage
          uri={imageUrl}
          priority="high"
          width={SIZE}
          height={SIZE}
          bRadius="regular"
          overflow="hidden"
          fallback={<Icon as={icons.Building} size="xlarge" fill="relax" />}
        />
      </Box>
    </Pressable>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 16 } });
