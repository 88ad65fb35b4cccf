import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { ScreenFrame } from '@/components/screen-frame';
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

/**
 * Passes new parameters on to the first screen. It has the same name as the stack, so a navigation
 * from outside only reaches the stack.
 */
function ForwardParams({ params, navigation }: ForwardProps) {
  const known = useRef(params);
  useEffect(() => {
    if (params === known.current) return;
    known.current = params;
    // A press on the tab has no time, and must not change the search.
    if (params?.navigatedAt) navigation.navigate('Explore', params);
  }, [params, navigation]);
  return null;
}

export async function prepare() {
  await Promise.all([loadNamespaces(NAMESPACES), preloadFilters()]);
  // Creates the number format ahead. The first one takes as long as several result cards.
  formatRating(0);
}

export default function ExploreNavigator({ route: { params } }: Props) {
  return (
    <Stack.Navigator screenOptions={SCREEN_OPTIONS} UNSTABLE_router={returnToOpenScreens}>
      <Stack.Screen name="Explore" initialParams={params}>
        {({ navigation }) => (
          <ScreenFrame navigation={navigation}>
            <ExploreScreen />
            <ForwardParams params={params} navigation={navigation} />
          </ScreenFrame>
        )}
      </Stack.Screen>
      <Stack.Screen name="ExploreSearch" options={{ animation: 'fade' }}>
        {(props) => (
          <ScreenFrame navigation={props.navigation}>
            <ExploreSearch {...props} />
          </ScreenFrame>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
