/*
 * Builds the bar at the top of the loaded partner page, with its title, share icon and favorite
 * icon. The page's details feed two hooks, which hand back icon objects that end up in one list on
 * the right. The scroll value goes both to the outer layer, which draws the ground, and to the
 * inner header, which may also receive a title range and an icon color.
 */
import { NavigationHeader } from '@/components/headers';
import { useShareIcon } from '@/components/share-icon';
import type { LiveValue } from '@/platform/live-values';
import { isNetworkError } from '@/session/network';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import type { PartnerDetailsQueryVariables } from './documents.generated';
import { FavoriteType, useFavoriteHeader } from './favorite/use-favorite-header';
import { useUpdateFavoritesCache } from './favorite/use-update-favorites-cache';
import { PageNavigationHeader } from './hero/page-navigation-header';
import type { useFeaturedGallery } from './hero/use-featured-gallery';
import { usePageTracker } from './tracker-context';
import type { PageRecord } from './types';

/**
 * Extends the result of useFeaturedGallery so that the page can spread that result into this
 * component. A field added to the hook's result becomes a required prop here.
 */
interface HeaderBarProps extends ReturnType<typeof useFeaturedGallery> {
  partnerId: string;
  page: PageRecord;
  queryVariables: PartnerDetailsQueryVariables;
  scrollYSharedValue: LiveValue<number>;
  showFeaturedGallery: boolean;
  partnerHasProfessionalPhotos: boolean;
  onBack?: () => void;
}

export function HeaderBar({
  partnerId,
  page: { details, favorited },
  queryVariables,
  scrollYSharedValue,
  showFeaturedGallery,
  partnerHasProfessionalPhotos,
  bgInputRange,
  titleInputRange,
  iconBgColorSharedValue,
  onBack,
}: HeaderBarProps) {
  const { t } = useTranslation('partner_page');
  const { user } = useUser();
  const track = usePageTracker();
  const title = details?.header?.title ?? undefined;

  // Sharing needs a title and a URL. Without either, the icon is requested as disabled, and a
  // disabled icon is left out of rightIcons below instead of being shown greyed.
  const { icon: share } = useShareIcon({
    title: t('share.button'),
    share: {
      message: t('share.message', { partnerName: title ?? '' }),
      url: details?.shareUrl ?? undefined,
    },
    disabled: !title || !details?.shareUrl,
    trackData: {
      label: 'partner_page',
      user_id: user?.vantoraId,
      partner_id: partnerId,
      slug: queryVariables.slug ?? details?.slug,
      partner_name: title,
    },
  });

  const favorite = useFavoriteHeader({
    id: partnerId,
    partnerName: title,
    type: FavoriteType.PARTNER,
    favoriteIconState: favorited,
    updateCache: useUpdateFavoritesCache({ queryVariables }),
    // The spread adds error_type only when there is an error, so a successful change sends
    // action_type alone.
    trackerFavorite: (action_type, error) =>
      track('partner_favorite', {
        action_type,
        ...(error && { error_type: isNetworkError(error) ? 'internet' : 'unknown' }),
      }),
  });

  // If neither flag is set, the inner header gets undefined for the title range and the icon
  // color.
  const followsGallery = showFeaturedGallery || partnerHasProfessionalPhotos;

  return (
    <PageNavigationHeader
      isFeaturedGalleryEnabled={showFeaturedGallery}
      scrollYSharedValue={scrollYSharedValue}
      bgInputRange={bgInputRange}
    >
      <NavigationHeader
        background="transparent"
        title={title}
        titleVariant="stamina"
        numberOfLines={1}
        rightIcons={[...(share.disabled ? [] : [share]), ...(favorite ? [favorite] : [])]}
        rightIconsCollapsible
        onPress={onBack}
        scrollYSharedValue={scrollYSharedValue}
        titleInputRange={followsGallery ? titleInputRange : undefined}
        iconBgColorSharedValue={followsGallery ? iconBgColorSharedValue : undefined}
      />
    </PageNavigationHeader>
  );
}
