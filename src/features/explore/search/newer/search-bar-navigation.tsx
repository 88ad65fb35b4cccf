import { useNavigation } from '@react-navigation/native';
import { Box } from '@/design-system/kit';
import { useExploreSearchQuery } from '../../state/hooks';
import { SearchInput } from './search-input';
import { useClearSearch } from './use-clear-search';

/** Shows what is searched for, and leads to the search screen. */
export function SearchBarNavigation() {
  const navigation = useNavigation();
  const searchQuery = useExploreSearchQuery();
  const clearSearch = useClearSearch();
  return (
    <Box pt="small" ph="medium" pb="medium">
      <SearchInput
        value={searchQuery}
        onClearText={clearSearch}
        onPress={() => navigation.navigate('ExploreSearch')}
      />
    </Box>
  );
}
