import { backend, phone, renderScreen } from './support';

test.each(['sub', 'mem'] as const)('%s finds the terms in the settings', async (as) => {
  await renderScreen('Settings', undefined, { as, showcase: true });
  await phone.press('Terms of use');
  const page = await phone.see('WebviewScreen_Webview');
  expect(page.props.source.uri).toContain('/site/terms/');
  expect(await backend.log('token')).toMatchObject([{ member: as }]);
});
