/*
 * Takes one newcomer from the first start through sign-in, the tabs and sign-out, and compares
 * what the app shows with what the back end has logged. The steps build on each other: the sign-in
 * page's address yields the link that brings the tabs, and the sign-out needs that session.
 */
import { act, fireEvent } from '@testing-library/react-native';
import { backend, phone, startApp } from './support';
import { nodeFetch } from './support/network';

test('a newcomer signs in on the page, visits the tabs and signs out', async () => {
  startApp();
  await phone.seeText('One membership');
  await phone.press('walkthrough-skip');
  await phone.press('pre-sign-in-sign-in');

  const webView = await phone.see('WebviewScreen_Webview');
  const { uri, headers } = webView.props.source;
  // The web view draws nothing here, so Node fetches its page with the same headers.
  expect(await (await nodeFetch(uri, { headers })).text()).toContain('Good to see you');
  const url = await backend.signInLink('sub', uri);
  await act(async () => fireEvent(webView, 'shouldStartLoadWithRequest', { url }));

  await phone.see('TabContainer');
  await backend.event('logged_in');
  expect(await backend.log('token')).toMatchObject([{ grant: 'authorization_code', status: 200 }]);
  await phone.press('TabItem1');
  await backend.screen('Explore');
  await phone.press('TabItem2');
  await backend.screen('Profile');

  await phone.follow('vantora://settings');
  await phone.press('settings-sign-out');
  await phone.see('pre-sign-in-sign-in');
  expect(await backend.event('logged_out')).toEqual({ origin: 'mirel.header.onLogoutUser' });
  expect(await backend.errors()).toEqual([]);
});
