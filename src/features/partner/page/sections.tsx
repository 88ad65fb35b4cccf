/*
 * Puts the page's sections in order inside one scroll view and decides which of them appear. The
 * details query fills most of them, while the peak hours, activities and product restrictions get
 * only the partner's id. One scroll value links the scroll view, the gallery and the watchers of
 * `useOnScroll`. That hook also returns the references which the lower sections attach to their
 * views, so that reaching them can be tracked.
 */
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { BelowTheFold, SectionBand } from '@/components/wrappers';
import { Box } from '@/design-system/kit';
import { LiveScrollView, type LiveValue } from '@/platform/live-values';
import { ProductRestrictions } from '../product-restrictions/product-restrictions';
import type { RoutePlan } from '../shared/route-plan';
import { type TrackingRef, trackRecord } from '../tracking';
import { Activities } from './activities';
import { Contact } from './contact/contact';
import type { PartnerDetailsQuery, PartnerDetailsQueryVariables } from './documents.generated';
import { useOptions } from './gates';
import { Header } from './header/header';
import { GalleryTag } from './hero/exclusivity-tag';
import { FeaturedGallery } from './hero/featured-gallery';
import { PhotoCarousel } from './hero/photo-carousel';
import type { Range } from './hero/use-featured-gallery';
import { Options } from './options';
import { PeakHours } from './peak-hours/peak-hours';
import { RatingsAndReviews } from './ratings/ratings-and-reviews';
import { pageOf } from './types';
import { useOnScroll } from './use-on-scroll';

interface SectionsProps {
  partnerId: string;
  data: PartnerDetailsQuery;
  variables: PartnerDetailsQueryVariables;
  plan: RoutePlan | undefined;
  /**
   * The same value has to go to the scroll view, the featured gallery and `useOnScroll`; with
   * separate values the gallery and the view events wouldn't follow the scrolling.
   */
  scrollYSharedValue: LiveValue<number>;
  bgInputRange: Range;
  showFeaturedGallery: boolean;
  partnerHasProfessionalPhotos: boolean;
  /**
   * Also decides whether the peak hours are requested, since `PeakHours` runs its query when it is
   * mounted.
   */
  showPeakHours: boolean;
  /**
   * Page events, such as the end of a drag, are sent with this record. The ratings section uses
   * the one below for its own events.
   */
  contextValueRef: TrackingRef;
  ratingsEventDataRef: TrackingRef;
}

/** The scrolling content of the page. */
export function Sections({
  partnerId,
  data,
  variables,
  plan,
  scrollYSharedValue,
  bgInputRange,
  showFeaturedGallery,
  partnerHasProfessionalPhotos,
  showPeakHours,
  contextValueRef,
  ratingsEventDataRef,
}: SectionsProps) {
  // The references left in `ratingViews` are spread into `RatingsAndReviews`, so their names in
  // the hook must match that component's props.
  const { partnerPeakHoursViewRef, activitiesViewRef, ...ratingViews } = useOnScroll({
    contextValueRef,
    ratingsEventDataRef,
    scrollYSharedValue,
    data,
  });
  // The options are drawn only when both they and a header are present, because the partner type
  // is read from the header.
  const { options } = useOptions(data);
  const { partner } = data;
  // If the answer isn't a partner page, the empty object leaves all four values undefined, and the
  // contact and options are skipped. `Header` is still rendered and has to accept a missing
  // header.
  const { header, gallery, contact, location } = pageOf(data)?.details ?? {};

  // Shared by the two ways to show photos, of which at most one is drawn. The featured gallery
  // follows its flag alone and may get an empty list, while the carousel is left out when there
  // are no photos.
  const album = {
    partner: {
      id: partnerId,
      logo: header?.logo,
      title: header?.title ?? '',
      type: header?.type,
    },
    photos: gallery ?? [],
  };
  // A zero counts as missing: an average of 4.5 with a count of 0 hides the ratings. The summary
  // is shown only together with the ratings and needs a text that isn't empty, so it can't appear
  // alone.
  const shouldDisplayRatings = Boolean(
    variables.enablePartnerSummary && partner?.rating?.average && partner.rating.count,
  );

  // `onScrollEndDrag` fires when the finger lifts, so the scroll event is sent once for each drag
  // and not for each change of the offset. Views that carry a reference set `collapsable={false}`,
  // because Android may otherwise remove a view that only does layout and leave nothing to
  // measure.
  return (
    <LiveScrollView
      offset={scrollYSharedValue}
      accessible={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
      onScrollEndDrag={() => trackRecord('partner_page_scrolled', contextValueRef)}
      testID="PartnerPage_ScrollView"
    >
      <WhatCanBeDrawn data={data}>
        {showFeaturedGallery && (
          <FeaturedGallery
            {...album}
            inputRange={bgInputRange}
            scrollYSharedValue={scrollYSharedValue}
            tag={!partnerHasProfessionalPhotos && <GalleryTag exclusivity={header?.exclusivity} />}
          />
        )}
        <Box pt="large">
          <Header partnerId={partnerId} header={header} partner={partner} />
        </Box>
        <Box pb="small" accessible={false}>
          {!showFeaturedGallery && album.photos.length > 0 && <PhotoCarousel {...album} />}
          {contact && (
            <Contact
              partnerId={partnerId}
              partnerName={partner?.name}
              contact={{ ...contact, name: header?.title }}
              location={location}
            />
          )}
        </Box>
        {header && options && (
          <Box pb="large">
            <Options
              partnerId={partnerId}
              partnerType={header.type ?? undefined}
              partner={partner ?? undefined}
              options={options}
              plan={plan}
              selectedPlanId={variables.selectedPlanId ?? undefined}
            />
          </Box>
        )}
      </WhatCanBeDrawn>
      <BelowTheFold>
        <WhatCanBeDrawn data={data}>
          {variables.enablePartnerPageProductRestrictions && (
            <ProductRestrictions partnerId={partnerId} hasTopSpacer />
          )}
          {showPeakHours && (
            <Box ref={partnerPeakHoursViewRef} collapsable={false}>
              <SectionBand />
              <PeakHours partnerId={partnerId} />
            </Box>
          )}
          <RatingsAndReviews
            {...ratingViews}
            shouldDisplayRatings={shouldDisplayRatings}
            shouldDisplaySummary={
              shouldDisplayRatings && Boolean(partner?.reviews?.reviewsSummary?.summary)
            }
            ratingsEventDataRef={ratingsEventDataRef}
            data={data}
          />
          <Box ref={activitiesViewRef} collapsable={false} mb="small">
            <Activities partnerId={partnerId} />
          </Box>
        </WhatCanBeDrawn>
      </BelowTheFold>
    </LiveScrollView>
  );
}
