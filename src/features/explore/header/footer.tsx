/*
 * Draws what floats over or sits below the Explore results: the button to the map, and an offer or
 * a button for a plan. FloatingMapButton decides whether the map is worth offering, and MapButton
 * checks for a place before it switches. Footer chooses between the recommendation, nothing and
 * the plan button. The map origin matters to both: it hides the map button and rules out the
 * recommendation.
 */
import { useState } from 'react';
import { useCustomSafeAreaInsets } from '@/components/hooks';
import { FooterBand } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, useNivra } from '@/design-system/kit';
import { RecommendationPreview, useRecommendationPreviewQuery } from '@/features/plans';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useLocationPermission } from '../location/use-location-permission';
import { useExploreWidgets } from '../query/use-explore-widgets';
import { EntityType, OriginType } from '../state/constants';
import { useExploreUser } from '../state/data/member-and-plans';
import { useExploreEntityType, useExploreOrigin } from '../state/hooks';
import { getEntityFilter } from '../state/older/groups';
import { useExploreFiltersOld } from '../state/older/use-explore-filters-old';
import { TRACK_EVENT } from '../tracking/events';
import { useTrackEvent } from '../tracking/use-track-event';
import { OfferDetailsButton } from './offer-details-button';
import { RoundedButton } from './rounded-button';
import { useGetMapPermission } from './use-get-map-permission';

function MapButton() {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const getMapPermission = useGetMapPermission();
  const { isLocationPermissionAllowed } = useLocationPermission();
  const { mergeFilter } = useExploreFiltersOld();

  // Without a place to show, getMapPermission has already put up its alert, so this stops before
  // anything is tracked or switched. Answering the alert does not resume it: the member has to
  // press again.
  function openMap() {
    if (!getMapPermission()) return;
    trackEvent({
      name: TRACK_EVENT.SWITCH_MODE_VIEW_SELECTED,
      args: { user_location_shared: isLocationPermissionAllowed },
    });
    // The button can also be pressed while the entity type is ALL, so the facility entity is
    // passed along with the map origin.
    mergeFilter({ entity: getEntityFilter(EntityType.FACILITY) }, true, OriginType.MAP);
    // Starts after the check above, so a press that ends in the alert leaves no trace running.
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.LOAD_MAP_BY_ICON_V2);
  }

  return (
    <RoundedButton
      icon={icons.Map}
      accessibilityLabel={t('search_map.toggle_map_view')}
      onPress={openMap}
    />
  );
}

/** The button to the map, above the list. */
export function FloatingMapButton() {
  const { metadata } = useExploreWidgets();
  const isMapActive = useExploreOrigin() === OriginType.MAP;
  const entityType = useExploreEntityType();
  // Facilities get the button regardless of the metadata. With ALL it depends on
  // enableMapFloatButton, and other entity types go without it.
  const isUseful =
    entityType === EntityType.FACILITY ||
    (entityType === EntityType.ALL && Boolean(metadata.enableMapFloatButton));
  if (isMapActive || !isUseful) return null;
  return (
    <Box position="absolute" right="medium" bottom="large">
      <MapButton />
    </Box>
  );
}

/**
 * An offer over the lower end of the list, and a spacer of its height, so that the last results
 * stay visible.
 */
function RecommendationFooter() {
  // Is 0 until the preview has been laid out, then follows its height. The preview is positioned
  // absolutely and takes no room itself, so without the spacer it would cover the end of the list.
  const [height, setHeight] = useState(0);
  // With box-none the wrapper ignores touches itself, so those beside the preview reach the list
  // below, while the preview can still be pressed.
  return (
    <>
      <Box testID="recommendation-preview-placeholder" height={height} />
      <Box position="absolute" left={0} right={0} bottom={0} pointerEvents="box-none">
        <RecommendationPreview
          origin="explore"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        />
      </Box>
    </>
  );
}

/** An offer for members without a plan, below the list or the map. */
export function Footer() {
  // The band's padding is the larger of the two values, not their sum: with a bottom inset of 0
  // the spacing remains, and an inset above the spacing replaces it.
  const { spacing } = useNivra();
  const { insets } = useCustomSafeAreaInsets();
  const isMapActive = useExploreOrigin() === OriginType.MAP;
  const { userHasPlan } = useExploreUser();
  const { hasRecommendation } = useRecommendationPreviewQuery();

  // Tested before the plan, so in the list a recommendation takes the place of the button. On the
  // map it is skipped, and a member without a plan gets the button instead.
  if (hasRecommendation && !isMapActive) return <RecommendationFooter />;
  if (userHasPlan) return null;
  // These members have no tab bar, so the button needs a margin to the screen's edge.
  return (
    <FooterBand pb={Math.max(spacing.xsmall, insets.bottom)}>
      <OfferDetailsButton />
    </FooterBand>
  );
}
