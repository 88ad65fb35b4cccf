/*
 * Covers the search in Explore: the map, the newer and the older search bar, and a change of place
 * that fails halfway. The recorded events and errors show what the screen alone does not.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { backend, phone, renderScreen } from './support';

/**
 * The field must already be on the screen, since the lookup does not wait.
 */
const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText('Gyms, classes, apps'), text));

test('a member opens the map, picks a marker, and searches from the search screen', async () => {
  await renderScreen('Explore', undefined, { as: 'sub', showcase: true });
  await phone.see('widgets-list');
  await phone.press('Toggle map view');
  await phone.press('marker-item');
  await phone.see('carousel-map');
  await phone.press('Toggle list view');

  await phone.press('explore.searchBar');
  await phone.see('explore.localTrends.search');
  await type('pila');
  await phone.press('pilates');
  expect(await backend.event('search_refined')).toMatchObject({ search_term: 'pilates' });
  expect(await backend.errors()).toEqual([]);
});

test('a member without a plan types into the older bar', async () => {
  await renderScreen(
    'Explore',
    { action: 'opensearchbar' },
    { as: 'mem', flags: { enable_new_explore_search: false } },
  );
  await phone.seeText('Recent searches');
  await type('iron');
  await phone.seeText('Gym or studio');
  await phone.press('activity-item-iron');
  await phone.seeText('days for free');
  expect(await backend.errors()).toEqual([]);
});

test('a chosen place whose answer breaks off leaves the search as it was', async () => {
  await renderScreen('Explore', undefined, { as: 'sub', showcase: true });
  await phone.see('widgets-list');
  await phone.press('explore.locationBar');
  await act(async () => fireEvent.changeText(await phone.see('location-search'), 'old town'));
  await phone.seeText('Old Town');
  // Set only once the place is listed, so the suggestions load normally and the answer to the
  // choice is the one that breaks off.
  await backend.fault({ match: '/places', status: 200, drop: true });
  await phone.press('Old Town');
  // The list has to vanish before it returns. Without this wait the old list would satisfy the
  // next line at once.
  await phone.gone('widgets-list');
  await phone.see('widgets-list');
});
