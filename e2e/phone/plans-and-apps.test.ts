/*
 * Covers how a member comes to a plan or an app: the web catalogue of plans, a recommended plan,
 * and the list of apps. The catalogue is a mocked web view, so the tests fire its events by hand,
 * in the order in which a page would send them, and watch what the app does. The app list is
 * tested with whole answers and with empty ones.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { os } from '@/platform/os';
import { NavigationService } from '@/shell/navigation-service';
import { backend, phone, renderScreen, signIn } from './support';
import { leaveOut } from './support/gaps';

test('the plan catalogue leads into the app, and a foreign page in its place does not', async () => {
  await renderScreen('FindAPlan', { planId: '' }, { as: 'mem', showcase: true });
  const view = await phone.see('webview');
  const { uri } = view.props.source;
  expect(uri).toContain('action-token?key=');

  const openLink = jest.spyOn(NavigationService, 'openLink').mockResolvedValue();
  const link = 'vantora://keycloak_authorizer?action_token=foreign';
  // The page's address is told first and the link follows from that page. Calls add up over both
  // rounds, so the foreign page goes first: after it the list is empty, and after the app's own
  // page it holds the link once.
  for (const url of ['https://evil.test/', uri]) {
    fireEvent(view, 'navigationStateChange', { url, title: '', loading: false, canGoBack: true });
    fireEvent(view, 'shouldStartLoadWithRequest', { url: link });
    expect(openLink.mock.calls).toEqual(url === uri ? [[link]] : []);
  }
  openLink.mockRestore();
});

test('Back from a plan that cannot be had leads to the others, which are still there on iOS', async () => {
  await renderScreen('FindAPlan', { planId: '' }, { as: 'mem', showcase: true });
  const view = await phone.see('webview');
  const { goBack } = jest.requireMock('react-native-webview').handle;
  const { uri: url } = view.props.source;
  // On Android the page says that it can go back, so closing the failure must call `goBack` once.
  // On iOS it says that it cannot, so the failure just goes away and `goBack` is not called.
  const page = { url, title: '', loading: false, canGoBack: os === 'android' };
  fireEvent(view, 'navigationStateChange', page);
  fireEvent(view, 'error', { nativeEvent: { ...page, code: -6, description: 'Refused' } });
  await phone.seeText('Try again');
  await phone.press(/^Close/);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(goBack).toHaveBeenCalledTimes(os === 'android' ? 1 : 0);
});

test('the failure of a plan has a cross once the phone tells of the list before it', async () => {
  // No screen is opened by name, because this member's first screen already holds the web view.
  await signIn({ as: 'mem', showcase: true });
  const view = await phone.see('webview');
  const { goBack } = jest.requireMock('react-native-webview').handle;
  // The mock's handle is shared by the tests of this file, so earlier calls would spoil the count
  // of one at the end.
  goBack.mockClear();
  const page = { url: `${view.props.source.uri}&plan=flow`, title: '', canGoBack: false };
  fireEvent(view, 'navigationStateChange', { ...page, loading: true });
  fireEvent(view, 'httpError', { nativeEvent: { ...page, statusCode: 500 } });
  await phone.seeText('Try again');
  expect(screen.queryByLabelText(/^Close/)).toBeNull();
  // Until now the page had nothing to go back to, so the failure offered no cross. The same page
  // now reports a list before it, and the cross must appear without another load.
  fireEvent(view, 'navigationStateChange', { ...page, loading: false, canGoBack: true });
  await phone.press(/^Close/);
  expect(screen.queryByText('Try again')).toBeNull();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('whoever leaves the page that has sent a purchase has the tabs', async () => {
  await renderScreen('FindAPlan', { planId: '' }, { as: 'mem', showcase: true });
  const view = await phone.see('webview');
  const { uri } = view.props.source;
  // On Android a message comes from a site. On iOS another try may bring the same page again.
  const url = os === 'android' ? new URL(uri).origin : uri;
  const say = (type: string) =>
    fireEvent(view, 'message', { nativeEvent: { url, data: JSON.stringify({ type }) } });
  say('sending');
  // The plan is given between the two messages, so that the member already has it at the back end
  // when the page says `ready`.
  await backend.member('mem', { subscription: { planId: 'plan-flow' } });
  say('ready');
  await phone.see('TabItem2');
});

test('a recommended plan leads to its purchase', async () => {
  await renderScreen('PlanRecommendation', { planId: 'plan-flow' }, { as: 'mem', showcase: true });
  await phone.see('personal-training-list-item');
  await phone.press('Get Flow');
  await phone.see('webview');
});

test('the list of apps leads to an app and its story', async () => {
  await renderScreen('AppsList', undefined, { as: 'nut', showcase: true });
  await phone.press('Activate: Label Lens');
  await phone.press('About Label Lens');
  await phone.seeText('Good to know');
});

test('each empty list of apps is told as a failure, until there is one', async () => {
  leaveOut({ operation: 'appsList', path: '.appsList', says: 'null' });
  // It is the first screen, and the failure may cover it at once.
  await signIn({ as: 'nut', showcase: true });
  // The gap is still in force, so both tries bring the failure back. Only the try after
  // `leaveOut()` gets the list.
  await phone.press('Try again');
  await phone.press('Try again');
  await phone.seeText('Try again');
  leaveOut();
  await phone.press('Try again');
  await phone.seeText('Label Lens');
});
