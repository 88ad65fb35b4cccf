/*
 * Opens the filter sheets of Explore one after another, once with the older and once with the
 * newer version, and ends by checking that the back end saw no errors.
 */
import { backend, phone, renderScreen } from './support';

const GRIP = 'modal-bottom-sheet-line-indicator';

test.each([
  ['older', false],
  ['newer', true],
])('every sheet of the %s filters opens and applies', async (_, enable_explore_filters_v2) => {
  const flags = { enable_explore_filters_v2, explore_all_plans: 'all_plans' };
  await renderScreen('Explore', undefined, { as: 'sub', flags });
  await phone.press('filter-class');
  await phone.see('calendar-days');
  await phone.press('filter-plans');
  await phone.press('plan-option-plan-summit');
  await phone.press('filter-activities');
  await phone.press('Habit building');
  await phone.see('chosen-activities');
  await phone.press('Back');
  // A sheet takes a moment to close. Waiting until its grip is gone keeps the next press from
  // meeting the old sheet.
  await phone.gone(GRIP);
  await phone.press('filter-time');
  await phone.seeText('Choose a time');
  await phone.press(GRIP);
  await phone.gone(GRIP);
  await phone.press('filter-virtual');
  await phone.press('Online');
  await phone.gone(GRIP);
  await phone.press('explore.locationBar');
  await phone.press('Use my current location');
  await backend.event('locationsheet_currentbtn_clicked');
  expect(await backend.errors()).toEqual([]);
});
