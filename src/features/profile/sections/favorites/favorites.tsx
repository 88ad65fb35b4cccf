/*
 * Draws the favorite partners as a strip that scrolls sideways, or an invitation to explore when
 * there are none. The section narrows its data to the success type once and takes both the list
 * and the page-view event from that. This event is also the source of later ones: scrolling sends
 * it under another name, and the empty state builds its click event from its params. Pressing a
 * partner reports the click and then opens the partner's page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/components/media';
import { PressableOpacity } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Button, Text } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import type { GivenEvent } from '@/shell/reporting';
import { trackEvent, trackGiven } from '@/shell/reporting';
import { EmptyState } from '../../shared/empty-state';
import { type SectionProps, type Success, stringToLabel } from '../../shared/section';
import { SectionHeaderTitle } from '../../shared/section-header';
import { Strip } from '../../shared/strip';
import { useOpenExplore } from '../../shared/use-open-explore';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { usePageView } from '../../tracking';
import type { FavoritesFragmentFragment as Fragment } from './documents.generated';

const SIZE = 64;
/**
 * Used for the first render and for each later batch. Seven items of 64 make 448 points of strip,
 * not counting the gaps.
 */
const BATCH = 7;

type Favorite = NonNullable<Success<Fragment>['favorites']>[number];

function FavoritesItem({ item, itemIndex }: { item: Favorite; itemIndex: number }) {
  const navigation = useNavigation();
  // A variant other than CIRCLE, or none, gets the plain Avatar.
  const Shape = item.variant === 'CIRCLE' ? Avatar.Circle : Avatar;

  function open() {
    // The index counts from 0, so the third partner is sent as position 2.
    trackGiven(item.events?.clickstream, { partner_position: itemIndex });
    navigation.navigate('PartnerPage', {
      partnerId: item.partnerId,
      tracking: { entryPoint: 'profile_favorites_partner_selected' },
    });
  }

  return (
    <PressableOpacity accessibilityLabel={item.name} onPress={open} style={styles.item}>
      <Shape width={SIZE} height={SIZE} icon={null}>
        <RemoteImage uri={item.logo} priority="high" width={SIZE} height={SIZE} />
      </Shape>
      <Text.Caption textAlign="center" numberOfLines={2} style={styles.name}>
        {item.name}
      </Text.Caption>
    </PressableOpacity>
  );
}

function NoFavorites({ pageview }: { pageview: GivenEvent }) {
  const { t } = useTranslation('profile');
  const openExplore = useOpenExplore();

  function explore() {
    // The destructuring leaves facility_id out of what is sent on. The params may be missing here,
    // because the check for a page view comes one line later.
    const { facility_id: _, ...params } = fieldsOf(pageview?.params);
    // feature stands after the spread, so it replaces a feature that came with the params.
    if (pageview) trackEvent('explore_selected', { ...params, feature: 'profile_page' });
    // Outside the condition, so Explore opens even when there was nothing to report.
    openExplore();
  }

  return (
    <EmptyState icon={icons.FavoriteFilled}>
      <Text.Body1 color="text.secondary" textAlign="center">
        {t('section.favorites.empty_state.message')}
      </Text.Body1>
      <Button.Link secondary alignSelf="center" onPress={explore}>
        {t('section.favorites.empty_state.action')}
      </Button.Link>
    </EmptyState>
  );
}

export function Favorites({ sectionData, position, title }: SectionProps<Fragment>) {
  // Another type of answer leaves this undefined. The empty state is then drawn as for an empty
  // list, but without a page view to pass on.
  const list = sectionData.__typename === 'ListFavoritesSuccess' ? sectionData : undefined;
  const pageview = list?.favoritesEvents?.pageview;
  useProfileTrace({ trace: ProfileSectionTraces.FAVORITES });
  usePageView(pageview);

  return (
    <Box pb="xlarge">
      <SectionHeaderTitle title={stringToLabel(title)} position={position} />
      {list?.favorites?.length ? (
        <Strip
          testID="profile-favorites"
          gap="medium"
          bounces={false}
          removeClippedSubviews
          initialNumToRender={BATCH}
          maxToRenderPerBatch={BATCH}
          data={list.favorites}
          keyExtractor={({ partnerId }) => partnerId}
          renderItem={({ item, index }) => <FavoritesItem item={item} itemIndex={index} />}
          onScrollBeginDrag={() =>
            trackGiven(pageview && { ...pageview, name: 'favorites_partners_scrolled' })
          }
        />
      ) : (
        <NoFavorites pageview={pageview} />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  item: { width: SIZE, alignItems: 'center', gap: 8 },
  name: { textTransform: 'capitalize' },
});
