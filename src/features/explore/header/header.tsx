/*
 * Draws the top of Explore: a gradient behind it, the filters and the bar with the search
 * location. A config value decides which of two filter bars is mounted, and the location bar below
 * is the same for both.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, StyleSheet } from 'react-native';
import { Box } from '@/design-system/kit';
import { useConfig } from '@/store';
import { FilterBar } from '../filters/newer/filter-bar';
import { useExploreFilters } from '../filters/newer/use-explore-filters';
import { Filters } from '../filters/older/filters';
import { SearchLocation } from './search-location';

export function GradientHeader() {
  // React Native merges the properties of the StatusBar components that are mounted. Rendering
  // this one just while the screen is focused keeps its style from lasting on other screens.
  const isFocused = useIsFocused();
  return (
    <LinearGradient
      colors={['rgba(244, 237, 225, 1)', 'rgba(255, 255, 255, 0)']}
      style={styles.backdrop}
    >
      {isFocused && <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />}
    </LinearGradient>
  );
}

/**
 * A component of its own, so that useExploreFilters runs just when the newer bar is shown. Header
 * could not call the hook conditionally.
 */
function NewerFilters() {
  return <FilterBar {...useExploreFilters()} />;
}

export function Header() {
  const useFiltersV2 = useConfig('enableExploreFiltersV2');
  return (
    <Box borderBottomWidth="small" borderColor="elements.lineAndBorders">
      <Box mt={-8} mb="xxxsmall">
        {useFiltersV2 ? <NewerFilters /> : <Filters />}
      </Box>
      <SearchLocation />
    </Box>
  );
}

/**
 * The gradient lies outside the layout and lets touches through, so it neither moves nor blocks
 * what it overlaps.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 200, pointerEvents: 'none' },
});
