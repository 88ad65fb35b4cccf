/*
 * Draws one card of a cluster: a turning gradient at the back, a picture and texts above it, and a
 * strip of small icons along the bottom. A press on the card and a press on an icon go to separate
 * callbacks. The icons are siblings of the large button and not its children, so they are drawn
 * over it and take their own touches. The list decides the width and which card is active, and the
 * other sizes follow from that width.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Animated, { type CSSStyle, css } from 'react-native-reanimated';
import { accessibilityKinds, useAccessibility } from '@/components/hooks';
import { RemoteImage } from '@/components/media';
import { PressableOpacity, WidgetImage } from '@/components/result-item';
import { palette } from '@/design-system/assets';
import { Box, Text } from '@/design-system/kit';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { isTextList } from '../../state/filter-model/selectors';
import type { ItemOf, PressedItem } from '../types';
import { CARD_GAP, CARD_HEIGHT, getCardMaxItems, getPictureWidth } from './measures';

export type Cluster = ItemOf<'ExploreWidgetClusterV2'>;

const CARD_BORDER_RADIUS = 12;
const CARD_BORDER_COLOR = 'rgba(29, 29, 31, 0.1)';
const CARD_CONTAINER_BG_COLOR = 'rgba(29, 29, 31, 0.1)';
const CARD_SPINNING_ANIMATION_VALUE = 360;
const CARD_SPINNING_ANIMATION_TIMING = 12_000;
/**
 * The first colour stays solid up to 47 percent of the way and then blends into the second, which
 * it reaches at the end.
 */
const CARD_LINEAR_GRADIENT_LOCATIONS = [0.47, 1] as const;

// Declared, so that the turning keeps no script busy.
const spinning: CSSStyle = {
  animationName: css.keyframes({
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: `${CARD_SPINNING_ANIMATION_VALUE}deg` }] },
  }),
  animationDuration: CARD_SPINNING_ANIMATION_TIMING,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

interface Props {
  card: Cluster;
  width: number;
  isLast: boolean;
  active: boolean;
  onItemPress: (item: PressedItem) => void;
  onCardPress: () => void;
}

/**
 * Draws the background, which turns only on the active card of a focused screen, and not if the
 * member has asked for reduced motion.
 */
function SpinningGradient({ card, width, active }: Props) {
  const isStill = useAccessibility(accessibilityKinds.reduceMotion);
  // `useIsFocused` must stay first in this chain. Behind a false value it would be skipped, and
  // React needs the same hooks in each render.
  const isSpinning = useIsFocused() && active && !isStill;
  const colours = card.layout?.backgroundColor;
  // One colour gives a flat surface, because the second falls back to the first. An empty list, or
  // a value that is not a list of texts, gives a clear background.
  const [from = palette.clear, to = from] = isTextList(colours) ? colours : [];
  // A square as wide as the card's diagonal, so that it covers the card at every angle.
  const side = Math.hypot(width, CARD_HEIGHT);
  // For a card 350 wide and 200 high the side is about 403. While not spinning, the style is
  // `false`, which React Native ignores.
  return (
    <Animated.View
      aria-hidden
      style={[{ position: 'absolute', width: side, height: side }, isSpinning && spinning]}
    >
      <LinearGradient
        colors={[from, to]}
        locations={CARD_LINEAR_GRADIENT_LOCATIONS}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

/**
 * Draws as many icons as fit in the strip. It takes no touches itself, so a press between two
 * icons reaches the card's button underneath.
 */
function ItemsContainer({ card, width, onItemPress }: Props) {
  const { t } = useTranslation('explore_ux');
  // A card 350 wide has room for (350 - 40) / 48, rounded down to 6 icons. Further items are
  // dropped, and the spoken total counts only those drawn.
  const items = card.clusterItems?.slice(0, getCardMaxItems(width)) ?? [];
  return (
    <Box style={styles.strip} pointerEvents="box-none" height="xhuge" p="medium" gap="xxsmall">
      {items.map((item, index) => (
        <PressableOpacity
          key={item.id}
          hitSlop={4}
          accessibilityLabel={t('accessibility.apps_list_items', {
            // The service gives no other name, and the hyphens would be read out.
            partner: item.slug?.replaceAll('-', ' '),
            current_item: index + 1,
            total_items: items.length,
          })}
          accessibilityHint={t('accessibility.apps_list_items_hint')}
          onPress={() => onItemPress({ ...item, entityType: card.entityType, index })}
        >
          <WidgetImage size={40} scale={1.04} variant="square" source={{ uri: item.imageUrl }} />
        </PressableOpacity>
      ))}
    </Box>
  );
}

export function CardItem(props: Props) {
  const { t } = useTranslation('explore_ux');
  const { description, name, layout, imageUrl } = props.card;
  // Also used as the right padding of the texts, so that they never run under the picture. A card
  // 280 wide gets a picture of 96, and from 344 upwards it stays at 160.
  const pictureWidth = getPictureWidth(props.width);
  // On iOS an accessible view hides its children from the screen reader, so the card and its
  // button are marked as accessible on Android alone.
  const isAndroid = os === 'android';
  // Without a colour no style is set, and the text keeps its usual one.
  const inked = (color?: string | null) => (color ? { color } : undefined);

  // The order of the children is the order of the layers. The border comes last, to lie over the
  // picture and the strip, and lets touches through.
  return (
    <Box
      testID="card-item-container"
      role="group"
      accessible={isAndroid}
      accessibilityLabel={t('accessibility.excercise')}
      accessibilityHint={t('accessibility.widget_hint')}
      width={props.width}
      height={CARD_HEIGHT}
      mr={props.isLast ? 0 : CARD_GAP}
      bRadius={CARD_BORDER_RADIUS}
      overflow="hidden"
    >
      <Pressable
        testID="card-button-item"
        accessible={isAndroid}
        accessibilityRole={isAndroid ? 'button' : 'none'}
        onPress={props.onCardPress}
        style={styles.button}
      >
        <SpinningGradient {...props} />
        <RemoteImage
          uri={imageUrl}
          position="absolute"
          top={0}
          right={0}
          width={pictureWidth}
          height={CARD_HEIGHT}
        />
        <Box style={StyleSheet.absoluteFill} pt="medium" pl="medium" pr={pictureWidth}>
          {description ? (
            <Text.Body2 numberOfLines={2} style={inked(layout?.descriptionColor)}>
              {t(description)}
            </Text.Body2>
          ) : null}
          <Text.Display3
            bold
            accessibilityRole="header"
            numberOfLines={2}
            style={[styles.name, inked(layout?.titleColor)]}
          >
            {t(name ?? '')}
          </Text.Display3>
        </Box>
      </Pressable>
      <ItemsContainer {...props} />
      <Box
        style={StyleSheet.absoluteFill}
        pointerEvents="none"
        borderWidth={1}
        borderColor={CARD_BORDER_COLOR}
        bRadius={CARD_BORDER_RADIUS}
      />
    </Box>
  );
}

/**
 * Centring in `button` also places the gradient, which has no offsets of its own. Its middle must
 * lie on the card's middle, or corners would show while it turns.
 */
const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // At this size a word of twelve letters fits beside the picture.
  name: { fontSize: 22, lineHeight: 26 },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: CARD_CONTAINER_BG_COLOR,
  },
});
