import { useState } from 'react';
import { accessibilityKinds, useAccessibility, useCustomSafeAreaInsets } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Box, useNivra } from '@/design-system/kit';
import { RecommendationPreview, useRecommendationPreviewQuery } from '@/features/plans';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { EXPLORE_TRACE_KEYS } from '@/shell/tables';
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

  function openMap() {
    if (!getMapPermission()) return;
    trackEvent({
      name: TRACK_EVENT.SWITCH_MODE_VIEW_SELECTED,
      args: { user_location_shared: isLocationPermissionAllowed },
    });
    mergeFilter({ entity: getEntityFilter(EntityType.FACILITY) }, true, OriginType.MAP);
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

/** The preview floats, and a spacer of its height keeps the end of the list clear of it. */
function RecommendationFooter({ showsMapButton }: { showsMapButton: boolean }) {
  const [height, setHeight] = useState(0);
  return (
    <>
      <Box testID="recommendation-preview-placeholder" height={height} />
      <Box position="absolute" left={0} right={0} bottom={0} gap="large" pointerEvents="box-none">
        {showsMapButton && (
          <Box alignSelf="flex-end" pr="medium">
            <MapButton />
          </Box>
        )}
        <RecommendationPreview
          origin="explore"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        />
      </Box>
    </>
  );
}

/** Floats over the end of the list: the way to the map and, without a plan, the offer of one. */
export function Footer() {
  const { spacing } = useNivra();
  const { insets } = useCustomSafeAreaInsets();
  const { metadata } = useExploreWidgets();
  const isMapActive = useExploreOrigin() === OriginType.MAP;
  const entityType = useExploreEntityType();
  const { userHasPlan } = useExploreUser();
  const isScreenReaderOn = useAccessibility(accessibilityKinds.screenReader);
  const { hasRecommendation } = useRecommendationPreviewQuery();

  const showsMapButton =
    !isMapActive &&
    (entityType === EntityType.FACILITY ||
      (entityType === EntityType.ALL && Boolean(metadata.enableMapFloatButton)));

  if (hasRecommendation && !isMapActive)
    return <RecommendationFooter showsMapButton={showsMapButton} />;

  // Without a plan there is no tab bar that keeps the buttons off the screen's edge.
  const lift = Math.max(spacing.small, insets.bottom);
  return (
    <>
      {showsMapButton && (
        <Box
          position="absolute"
          right="medium"
          bottom={userHasPlan ? 'large' : lift + spacing.huge}
        >
          <MapButton />
        </Box>
      )}
      {!userHasPlan && (
        <Box
          position={isScreenReaderOn ? 'relative' : 'absolute'}
          bottom={0}
          width="100%"
          pb={lift}
          pointerEvents="box-none"
        >
          <OfferDetailsButton />
        </Box>
      )}
    </>
  );
}
