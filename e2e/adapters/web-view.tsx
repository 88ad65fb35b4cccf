import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import WebviewScreen from '@/components/web-view/web-view-screen';
import { ThemeProvider } from '@/design-system/theme';
import { addRoutesToDeepLinking, evaluateUrl } from '@/navigation/deep-links';
import type { RouteParams } from '@/navigation/routes';
import { links } from '@/platform/links';
import { configureClient } from '@/session/graphql';
import { loginMiddleware, logoutMiddleware, openLoginWebview } from '@/session/identity';
import { buildEventSource } from '@/session/sse';
import { NavigationService } from '@/shell/navigation-service';
import { addSessionMiddlewares, provideStore } from '@/store';

provideStore(() => store);
configureClient(store);

const Stack = createNativeStackNavigator<RouteParams>();

/** Replaces the app's other screens, and shows the name of the route. */
const OtherScreen = ({ route }: { route: { name: string } }) => (
  <Text testID="screen">{route.name}</Text>
);

const container = createNavigationContainerRef<RouteParams>();

export { buildEventSource, NavigationService, openLoginWebview, store };

/** The web view screen, with those parts of the app that its pages can use. */
export function App({ onReady }: { onReady: () => void }) {
  return (
    <SafeAreaProvider>
      <ThemeProvider>
        <Provider store={store}>
          <NavigationContainer
            ref={container}
            onReady={() => {
              addSessionMiddlewares(logoutMiddleware, loginMiddleware);
              addRoutesToDeepLinking();
              NavigationService.setTopLevelNavigator(container);
              links.onUrl((url) => evaluateUrl(url));
              onReady();
            }}
          >
            <Stack.Navigator
              initialRouteName="PreSignInLogin"
              screenOptions={{ headerShown: false }}
            >
              <Stack.Screen name="PreSignInLogin" component={OtherScreen} />
              <Stack.Screen name="Mirel" component={OtherScreen} />
              <Stack.Screen name="Claim" component={OtherScreen} />
              <Stack.Screen name="Settings" component={OtherScreen} />
              <Stack.Screen name="Webview" component={WebviewScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
