/*
 * Puts the search field on Explore itself, with a back button beside it where the screen needs
 * one. The text comes from the store, so it follows what was submitted or cleared on the search
 * screen.
 */
import { useNavigation } from '@react-navigation/native';
import { Box } from '@/design-system/kit';
import { LeaveButton, useNeedsLeaveButton } from '../../screen/leave-button';
import { useExploreSearchQuery } from '../../state/hooks';
import { SearchInput } from './search-input';
import { useClearSearch } from './use-clear-search';

/** Shows the search text. A press opens the search screen. */
export function SearchBarNavigation() {
  const navigation = useNavigation();
  const searchQuery = useExploreSearchQuery();
  const clearSearch = useClearSearch();
  const needsLeaveButton = useNeedsLeaveButton();
  // Passing a press handler turns the input into a button, so it needs no change or submit
  // handlers. Clearing empties the stored text and stays on this screen.
  return (
    <Box flexDirection="row" alignItems="center" gap={10} pt="small" ph="medium" pb="medium">
      {needsLeaveButton && <LeaveButton />}
      <Box flex={1}>
        <SearchInput
          value={searchQuery}
          onClearText={clearSearch}
          onPress={() => navigation.navigate('ExploreSearch')}
        />
      </Box>
    </Box>
  );
}
