import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { useBackPress } from '@/components/hooks';
import { Modal } from '@/components/sliding-layer';
import { Box } from '@/design-system/kit';
import type { Widget } from '../query/types';
import { EntityType } from '../state/constants';
import { useExploreEntityType } from '../state/hooks';
import { useExploreFiltersOld } from '../state/older/use-explore-filters-old';
import { SearchMap } from './search-map';

function OpenMap(props: { widget?: Widget; centerInResults: boolean }) {
  // Resetting the filters also returns to the list.
  useBackPress(useExploreFiltersOld().reset);
  return (
    <Modal visible>
      <Box flex={1} bg="clear">
        <SearchMap {...props} />
      </Box>
    </Modal>
  );
}

interface ModalSearchMapProps {
  isMapActive: boolean;
  /** The partners of the first widget are on the map. */
  visibleWidgets: readonly Widget[];
}

/**
 * The map over the list. It is mounted only while open, but stays when a partner's page covers it.
 */
export function ModalSearchMap({ isMapActive, visibleWidgets }: ModalSearchMapProps) {
  const isExploreRouteInactive = useNavigationState(
    ({ routes, index }) => routes[index]?.name !== 'Explore',
  );
  const entityType = useExploreEntityType();
  const [listEntityType, setListEntityType] = useState(entityType);
  if (!isMapActive && listEntityType !== entityType) setListEntityType(entityType);

  if (!isMapActive || isExploreRouteInactive) return null;
  return (
    <OpenMap widget={visibleWidgets[0]} centerInResults={listEntityType !== EntityType.FACILITY} />
  );
}
