import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { returnToOpenScreens, SCREEN_OPTIONS } from '@/components/stack';
import type { RouteParams, ScreenProps } from '@/navigation/routes';
import { loadNamespaces } from '@/shell/i18n';
import { formatRating } from '@/shell/numbers';
import { preloadFilters } from '../filters/loading/preload';
import { ExploreSearch } from '../search/newer/explore-search-screen';
import { ExploreScreen, NAMESPACES } from './explore-screen';

const Stack = createNativeStackNavigator<RouteParams>();

type Props = ScreenProps<'Explore'>;
type ForwardProps = Pick<Props, 'navigation'> & { params: RouteParams['Explore'] };

/** The stack and its first screen share a name, so a navigation from outside ends at the stack. */
function ForwardParams({ params, navigation }: ForwardProps) {
  const known = useRef(params);
  useEffect(() => {
    if (params === known.current) return;
    known.current = params;
    // A press on the tab has no time, and changes nothing.
    if (params?.navigatedAt) navigation.navigate('Explore', params);
  }, [params, navigation]);
  return null;
}

export async function prepare() {
  await Promise.all([loadNamespaces(NAMESPACES), preloadFilters()]);
  // The first of its kind takes as long as several cards, which show one each.
  formatRating(0);
}

export default function ExploreNavigator({ route: { params } }: Props) {
  return (
    <Stack.Navigator screenOptions={SCREEN_OPTIONS} UNSTABLE_router={returnToOpenScreens}>
      <Stack.Screen name="Explore" initialParams={params}>
        {({ navigation }) => (
          <>
            <ExploreScreen />
            <ForwardParams params={params} navigation={navigation} />
          </>
        )}
      </Stack.Screen>
      <Stack.Screen
        name="ExploreSearch"
        component={ExploreSearch}
        options={{ animation: 'fade' }}
      />
    </Stack.Navigator>
  );
}
