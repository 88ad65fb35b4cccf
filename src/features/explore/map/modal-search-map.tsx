import { useNavigationState } from '@react-navigation/native';
import { useState } from 'react';
import { useBackPress } from '@/components/hooks';
import { Box } from '@/design-system/kit';
import { Modal } from '../filters/shared/modal';
import type { Widget } from '../query/types';
import { EntityType } from '../state/constants';
import { useExploreEntityType } from '../state/hooks';
import { useExploreFiltersOld } from '../state/older/use-explore-filters-old';
import { SearchMap } from './search-map';

function OpenMap(props: { widget?: Widget; centerInResults: boolean }) {
  // Resetting also leads back to the list.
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
  /** The first one's partners go on the map. */
  visibleWidgets: readonly Widget[];
}

/** No map lives behind the list or the search screen. It does outlast a visit to a partner's page. */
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
