/*
 * Checks that Explore draws its widgets and leads on to the partners, and that opening it with a
 * query gives suggestions and apps without any typing.
 */
import { phone, renderScreen } from './support';

const member = { as: 'sub', showcase: true } as const;

test('the start page draws its widgets and leads to the partners', async () => {
  await renderScreen('Explore', undefined, member);
  await phone.see('StoryGestureHandler');
  await phone.see('explore.localTrends.widget');
  await phone.press('see-all-widgets.near_you.title');
  await phone.see('result-list');
});

test('a text finds rows of each kind', async () => {
  await renderScreen('Explore', { query: 'yoga', navigatedAt: '1' }, member);
  await phone.see('query-suggestion-view');
  await phone.see('widget-APPS');
});
