/*
 * Lays out what floats over the bottom of the map: a shadow, two round buttons and the results.
 * The buttons stay in every state, while `ContentCarousel` decides between nothing, an alert and
 * the cards. `FooterMap` keeps only the handler of the location button and passes all other props
 * on unchanged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import type { QueryFailure } from '../alerts/error-params';
import { RoundedButton } from '../header/rounded-button';
import type { Widget } from '../query/types';
import { Carousel, type CarouselProps } from './carousel';
import type { MapItem } from './items';
import { ErrorAlert, ZeroResultAlert } from './map-alerts';
import { useBackToList } from './use-back-to-list';

function LocationButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('explore_ux');
  return (
    <RoundedButton
      testID="back-to-location"
      icon={icons.Location}
      accessibilityLabel={t('button_current_location')}
      onPress={onPress}
    />
  );
}

function ListViewButton() {
  const { t } = useTranslation('explore_ux');
  const backToList = useBackToList();
  return (
    <RoundedButton
      icon={icons.BulletList}
      accessibilityLabel={t('search_map.toggle_list_view')}
      onPress={backToList}
    />
  );
}

interface ContentProps extends Pick<CarouselProps, 'pressedIndex' | 'onReached'> {
  items: readonly MapItem[];
  widget?: Widget;
  /**
   * While this is null no cards are shown, even if there are items.
   */
  currentIndex: number | null;
  setCurrentIndex: (index: number) => void;
  carouselRef: Ref<FlatList<MapItem>>;
  loading: boolean;
  error?: QueryFailure;
}

/**
 * `marker` gathers `pressedIndex` and `onReached`, which only the carousel needs.
 */
function ContentCarousel({
  loading,
  error,
  currentIndex,
  setCurrentIndex,
  carouselRef,
  items,
  widget,
  ...marker
}: ContentProps) {
  // The order matters: loading hides an earlier error or result, and an error comes before the
  // empty check, so a failed request with no items isn't shown as zero results.
  if (loading) return null;
  if (error) return <ErrorAlert error={error} request="exploreWidgets" />;
  if (items.length === 0) return <ZeroResultAlert />;
  // The carousel reads its opening index only on mounting, so it has to wait until there is one.
  if (currentIndex === null) return null;
  // The key joins the ids: going from "a,b" to "a,c" mounts a new carousel, while equal ids in the
  // same order keep the scroll position.
  return (
    <Carousel
      // Other results may come without a wait. They get cards of their own, which open at the pin.
      key={items.map(({ id }) => id).join()}
      ref={carouselRef}
      items={items}
      widget={widget}
      currentIndex={currentIndex}
      onChangeIndex={setCurrentIndex}
      {...marker}
    />
  );
}

export function FooterMap({
  backToCurrentLocation,
  ...content
}: ContentProps & { backToCurrentLocation: () => void }) {
  // With `box-none` the box itself takes no touches, so the map can still be moved beside the
  // buttons; the buttons and cards react as usual.
  return (
    <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
      <LinearGradient
        colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.20)']}
        locations={[0, 0.86]}
        style={styles.shadow}
      />
      <Box alignSelf="flex-end" mr="medium" mb="small" gap="xxsmall">
        <LocationButton onPress={backToCurrentLocation} />
        <ListViewButton />
      </Box>
      <ContentCarousel {...content} />
    </Box>
  );
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 148,
    pointerEvents: 'none',
  },
});
