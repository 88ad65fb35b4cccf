/*
 * Draws the badges of the profile as a carousel with a link to the full list, as a banner that
 * leads to the same list, or not at all. Two configuration flags, the availability and the number
 * of badges decide which. The carousel and the banner report their page views from inside their
 * own components, so just the one that is drawn gets reported. A press reports its event and
 * starts the trace of the screen it opens before navigating.
 */
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '@/components/result-item';
import { Box } from '@/design-system/kit';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { type Badge, BadgePicture, BadgeTitle, openBadge } from '../../badges/shared';
import { BadgesBannerPicture } from '../../shared/drawings';
import { PromoBanner } from '../../shared/promo-banner';
import { type SectionProps, stringToLabel } from '../../shared/section';
import { SectionHeaderTitle, SeeAllLink } from '../../shared/section-header';
import { Strip } from '../../shared/strip';
import { BADGES_LIST_TRACES } from '../../traces';
import { usePageView } from '../../tracking';
import type { BadgesFragmentFragment } from './documents.generated';

const EventNames = {
  SEE_ALL_SELECTED: 'profile_badges_list_see_all_selected',
  LIST_SCROLLED: 'profile_badges_list_scrolled',
  BADGE_SELECTED: 'profile_badges_list_badge_selected',
};

/**
 * Shared by the page views and events of this section; the press on a badge adds badge_id to them.
 */
const eventParams = {
  journey: 'badges',
  step: 'profile',
  feature: 'badges',
  screen: 'profile',
  label: 'badges',
};
/**
 * Both views carry the same params, so the name alone tells the carousel from the banner.
 */
const carouselView = { name: 'PV_profile_badges_list', params: eventParams };
const bannerView = { name: 'PV_profile_badges', params: eventParams };

function onPressBadge(badge: Badge) {
  trackEvent(EventNames.BADGE_SELECTED, { ...eventParams, badge_id: badge.id });
  // Starts the trace of the details and navigates, so neither is repeated here.
  openBadge(badge);
}

/**
 * Leads to the same screen with the same trace as the banner; the event name shows which way was
 * taken.
 */
function onPressSeeAll() {
  PerformanceTraces.startTracing(BADGES_LIST_TRACES.BADGES_LIST_SCREEN);
  trackEvent(EventNames.SEE_ALL_SELECTED, eventParams);
  NavigationService.navigate({ name: 'BadgesList' });
}

function onPressBanner() {
  trackEvent('profile_badges_selected', eventParams);
  PerformanceTraces.startTracing(BADGES_LIST_TRACES.BADGES_LIST_SCREEN);
  NavigationService.navigate({ name: 'BadgesList' });
}

function BadgesCarousel({ badges }: { badges: readonly Badge[] | null }) {
  usePageView(carouselView);
  // A scroll is reported when a drag ends, so three drags give three events. badges may be null
  // here, because Badges lets null through to the carousel.
  return (
    <Strip
      testID="badges-carousel"
      gap="medium"
      data={badges}
      keyExtractor={({ id }) => id}
      onScrollEndDrag={() => trackEvent(EventNames.LIST_SCROLLED, eventParams)}
      renderItem={({ item }) => (
        <PressableOpacity
          testID={`badge-item-${item.id}`}
          style={styles.item}
          onPress={() => onPressBadge(item)}
        >
          <BadgePicture uri={item.imageUrl} size={80} />
          <BadgeTitle title={item.title} />
        </PressableOpacity>
      )}
    />
  );
}

function SeeBadgesBanner() {
  const { t } = useTranslation('profile');
  // Called here and not in Badges, so the view isn't reported when the carousel or nothing is
  // drawn.
  usePageView(bannerView);
  return (
    <PromoBanner
      testID="see-badges-banner"
      background={<BadgesBannerPicture />}
      inverted
      textWidth="60%"
      tag={t('section.badges.banner.new')}
      title={t('section.badges.banner.title')}
      action={t('section.badges.banner.see_badge.cta')}
      onPress={onPressBanner}
    />
  );
}

export function Badges({ sectionData, position }: SectionProps<BadgesFragmentFragment>) {
  const { t } = useTranslation('profile');
  const hasCarousel = useConfig('enableBadgesCarousel');
  const hasEmptyState = useConfig('enableBadgesEmptyState');
  const { isAvailable, badges } = sectionData;
  // SectionHeaderTitle takes a label, as the other sections have it from their data, so the
  // translated string is turned into one.
  const title = stringToLabel(t('section.badges.title'));

  // Only an empty list rules the carousel out. For null badges the length is undefined, which
  // differs from 0, so the carousel is still chosen.
  if (hasCarousel && badges?.length !== 0) {
    const seeAll = (
      <SeeAllLink testID="see-all-badges-button" onPress={onPressSeeAll}>
        {t('section.badges.see_all')}
      </SeeAllLink>
    );
    return (
      <Box testID="badges-carousel-section" pb="xlarge">
        <SectionHeaderTitle title={title} position={position} action={seeAll} />
        <BadgesCarousel badges={badges} />
      </Box>
    );
  }

  // With the carousel enabled, this point is reached only for an empty list, and hasEmptyState
  // alone decides about the banner. With it disabled, isAvailable decides, and the badges aren't
  // looked at. For example, an empty list with the carousel on and the empty state off draws
  // nothing, even if isAvailable is true.
  if (!(hasCarousel ? hasEmptyState : isAvailable)) return null;
  return (
    <Box pb="xlarge">
      <SectionHeaderTitle title={title} position={position} />
      <SeeBadgesBanner />
    </Box>
  );
}

/**
 * The item is 84 wide around a picture of 80, which leaves 2 on each side and gives the title
 * slightly more room than the picture.
 */
const styles = StyleSheet.create({ item: { width: 84, alignItems: 'center', gap: 12 } });
