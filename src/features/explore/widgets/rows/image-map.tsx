/*
 * Draws a small street map from vector shapes and makes it a button that leads to the map. The
 * drawing takes no properties and is the same for all widgets; the filters from the parent decide
 * what a press adds to the explore state. A press first asks for permission, then starts a trace,
 * sends an event and merges the filters with the map as their origin.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { PressableOpacity } from '@/components/result-item';
import { palette } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { EXPLORE_TRACE_KEYS } from '@/shell/constants';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { useGetMapPermission } from '../../header/use-get-map-permission';
import { useExploreCustomLocation } from '../../location/use-custom-location';
import { useLocationPermission } from '../../location/use-location-permission';
import { OriginType } from '../../state/constants';
import type { FilterDefinition } from '../../state/filter-model/types';
import { indexFiltersByKey } from '../../state/older/groups';
import { useExploreFiltersOld } from '../../state/older/use-explore-filters-old';
import { TRACK_EVENT } from '../../tracking/events';
import { useTrackEvent } from '../../tracking/use-track-event';

/**
 * Each pin is drawn with its tip at the origin, so these are the points on which the tips stand:
 * the first has its tip at (72, 56) and the centre of its white dot at (72, 37). The strings are
 * also React keys and must differ.
 */
const PINS = ['translate(72 56)', 'translate(168 44)', 'translate(262 66)'];

function MapTile() {
  // The view box has nearly the 4:1 ratio of the frame around it, and slice fills the frame by
  // cutting off the rest. In a frame of 400 by 100 the scale is 400 / 335, about 1.194, so the
  // drawing is 100.3 high and loses 0.3. Later shapes cover earlier ones, which is why the pins
  // come last.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 335 84" preserveAspectRatio="xMidYMid slice">
      <Rect width={335} height={84} fill={palette.clear} />
      <Path d="M108 0h44l-6 26-42-4zM284 6l51 6v26l-56-4z" fill={palette.successNew} />
      <Path d="M222-6c-24 30 8 56-22 98" stroke={palette.lightNew} strokeWidth={13} fill="none" />
      <Path
        d="M0 16l335 26M0 70l335-12M34 0l14 84M104 0 92 84M156 0l-18 84M280 0l-8 84M0 44l98-4M186 30l-6 54"
        stroke={palette.white}
        strokeWidth={4}
        fill="none"
      />
      {PINS.map((place) => (
        <G key={place} transform={place}>
          <Path d="M0 0c-7-8-11-13-11-19a11 11 0 0 1 22 0C11-13 7-8 0 0z" fill={palette.vibin} />
          <Circle cy={-19} r={4} fill={palette.white} />
        </G>
      ))}
    </Svg>
  );
}

export function ImageMap({ filters }: { filters: FilterDefinition[] }) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { mergeFilter } = useExploreFiltersOld();
  const { isLocationPermissionAllowed } = useLocationPermission();
  const { customLocation } = useExploreCustomLocation();
  const mayOpenMap = useGetMapPermission();

  function openMap() {
    // A refusal ends here, before the traces, the event and the filter change, so a blocked press
    // starts none of them.
    if (!mayOpenMap()) return;
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.STATIC_MAP_CLICKED);
    trackEvent({
      name: TRACK_EVENT.SEARCH_REFINED,
      args: {
        label: 'search_map',
        user_location_shared: isLocationPermissionAllowed,
        location_bar_active: Boolean(customLocation.coords),
      },
    });
    mergeFilter(indexFiltersByKey(filters), true, OriginType.MAP);
    PerformanceTraces.startTracing(EXPLORE_TRACE_KEYS.LOAD_MAP_BY_BANNER_V2);
  }

  return (
    <Box mh="medium" mb="xsmall">
      <PressableOpacity
        accessibilityLabel={t('search_map.see_gyms_and_studios_on_map')}
        onPress={openMap}
      >
        <Box aspectRatio={4} bRadius={8} overflow="hidden">
          <MapTile />
        </Box>
      </PressableOpacity>
    </Box>
  );
}
