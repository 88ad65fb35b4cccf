import { phone, renderScreen } from './support';

test('the plan catalogue asks for its page', async () => {
  await renderScreen('FindAPlan', { planId: '' }, { as: 'mem', showcase: true });
  expect((await phone.see('webview')).props.source.uri).toContain('action-token?key=');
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
