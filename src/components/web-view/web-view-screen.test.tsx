/*
 * Renders the screen in a real navigator with the app's store, and plays the phone's part by
 * calling the web view's handlers: a link to follow, a page arrived at, a message from a page.
 * Results are read from the view's `source`, the refresh control and spies. The store is shared by
 * the tests and isn't reset, so a position dispatched in one is still there in the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { ThemeProvider } from '@/design-system/theme';
import type { RouteParams } from '@/navigation/routes';
import { links } from '@/platform/links';
import { addSuccess } from '@/session/permissions';
import urlConfig from '@/shell/config';
import { customAlert } from '@/store';
import WebviewScreen from './web-view-screen';

// Jest lifts this above the imports. On another system the hook would let the view follow links by
// itself.
jest.mock('@/platform/os', () => ({ os: 'android' }));

const Stack = createNativeStackNavigator<RouteParams>();
const help = 'https://www.kestova.example/help';

async function show(params: RouteParams['Webview']) {
  render(
    <ThemeProvider>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Webview" component={WebviewScreen} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </ThemeProvider>,
  );
  // The web view is drawn only once the request headers are ready, so the tests have to wait for
  // it.
  await screen.findByTestId('WebviewScreen_Webview');
}

const page = () => screen.getByTestId('WebviewScreen_Webview');

/** Whether the phone's web view goes there by itself. */
function follow(url: string): boolean {
  // The answer leaves `act` through a variable. State changes made by the handler are applied by
  // the time the caller reads `source`.
  let answer = false;
  act(() => {
    answer = page().props.onShouldStartLoadWithRequest({ url });
  });
  return answer;
}

const arriveAt = (url: string) =>
  fireEvent(page(), 'navigationStateChange', { url, title: '', loading: false, canGoBack: true });

/**
 * `status` has to be there, as the page's position ignores an entry without it. With the fixed
 * longitude, latitude 1 becomes `location=1%2C2` in the address.
 */
const position = (latitude: number) =>
  addSuccess({
    position: {
      coords: { latitude, longitude: 2, accuracy: 3 },
      mocked: false,
      timestamp: 4,
      status: 'resolved',
      provider: undefined,
    },
  });

// Takes the spies off again, so that calls counted in one test don't reach the next.
afterEach(() => jest.restoreAllMocks());

test('links to the service are loaded with the app’s parameters, foreign ones without', async () => {
  await show({ url: help });
  expect(page().props.source.headers).toMatchObject({
    'App-Version': '1.0.0',
    'Accept-Language': 'en-US',
    'x-device-id': expect.any(String),
  });
  act(() => {
    store.dispatch(position(1));
  });
  expect(page().props.source.uri).toBe(`${help}?location=1%2C2&location_lat=1&location_lng=2`);
  // A member on the move would lose a half-filled form at every corner.
  act(() => {
    store.dispatch(position(7));
  });
  expect(page().props.source.uri).toContain('location_lat=1');

  expect(follow('https://www.kestova.example/terms')).toBe(false);
  // The refused link is now the source, with the position added. Asking for exactly this address
  // must be allowed, or the page would never load.
  const { uri } = page().props.source;
  expect(uri).toMatch(/^https:\/\/www\.kestova\.example\/terms\?location=/);
  expect(follow(uri)).toBe(true);

  expect(follow('https://partner.test/a')).toBe(false);
  // `toEqual` allows nothing extra, so this also shows that neither the position nor the device's
  // id goes to a foreign page.
  expect(page().props.source).toEqual({
    uri: 'https://partner.test/a',
    headers: { 'App-Version': '1.0.0', 'Accept-Language': 'en-US' },
  });
});

test('the web site may sign in for itself', async () => {
  await show({ url: help });
  // This login returns to the web site and not to a deep link, so it is treated like a common
  // link: refused first, then loaded as the source.
  expect(follow(urlConfig.enduser.webviewLogin(help))).toBe(false);
  expect(page().props.source.uri).toContain(`redirect_uri=${help}`);
});

test.each([
  ['https://identity.kestova.example/auth', 'vantora://keycloak_authorizer?code=1', true],
  ['https://login.employer.test/', 'vantora://keycloak_authorizer?code=1', true],
  ['https://login.employer.test/', 'vantora://settings', false],
])('on a login page at %s, %s opens: %s', async (shown, address, isOpened) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await show({ url: 'https://identity.kestova.example/auth', isLogin: true });
  arriveAt(shown);
  expect(follow(address)).toBe(false);
  expect(open.mock.calls).toEqual(isOpened ? [[address]] : []);
});

test('only pages of the service can send events; any page can tell its scroll position', async () => {
  const showAlert = jest.spyOn(customAlert, 'showAlert');
  await show({ url: help });
  const post = (url: string, message: unknown) =>
    fireEvent(page(), 'message', { nativeEvent: { url, data: JSON.stringify(message) } });
  const hello = { event: 'showAlert', data: { message: 'Hello' } };
  const canPull = () => screen.getByTestId('WebviewScreen').props.refreshControl.props.enabled;

  post('https://evil.test', hello);
  expect(showAlert).not.toHaveBeenCalled();
  for (const [offset, expected] of [
    [120, false],
    [0, true],
    ['0', false],
  ]) {
    post('https://evil.test', { event: 'onScroll', data: offset });
    expect(canPull()).toBe(expected);
  }
  // Of these three only the first has both valid JSON and an event name, so there is one alert in
  // all.
  post(help, hello);
  post(help, { data: 1 });
  fireEvent(page(), 'message', { nativeEvent: { url: help, data: 'no JSON' } });
  expect(showAlert.mock.calls).toEqual([[{ title: 'Hello' }]]);
});
